namespace Playhouse.Gameplay;

/// <summary>Permits while the text that it was last told is the right one, letter for letter.</summary>
public sealed class StringEqualFilter : Component, IFilterBehaviour
{
    internal string _conditionText = "";

    private string _target = "";

    public bool IsPermitted() => _conditionText == _target;

    public void SetTargetText(string text) => _target = text;
}
