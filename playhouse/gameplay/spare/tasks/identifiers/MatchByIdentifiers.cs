namespace Playhouse.Gameplay;

/// <summary>Passes an answer that has one of the right numbers.</summary>
public class MatchByIdentifiers : TaskPurpose
{
    internal IdentifiersData _correctlyData;

    public MatchByIdentifiers(IdentifiersData correctlyData) => _correctlyData = correctlyData;

    public override bool Passed(ITaskPurposeData data) => _correctlyData.Compare(data.GetData<IObjectIdentifier>().Identifiers);
}
