namespace Playhouse.Gameplay;

/// <summary>Asks for exactly the numbers that it was last told, in their order, whatever the purposes say.</summary>
public class DynamicPurposeOrderModifier : CountingPurposeOrderModifier, IValueSetter<IObjectIdentifier>
{
    private IObjectIdentifier? _correctIdentifier;

    public void SetValue(IObjectIdentifier value) => _correctIdentifier = value;

    public IObjectIdentifier? GetCorrectId() => _correctIdentifier;

    protected override bool IsRight(TaskActionPurposeCollection collection, ITaskPurposeData data) =>
        _correctIdentifier?.Identifiers.SequenceEqual(data.GetData<IObjectIdentifier>().Identifiers) == true;
}
