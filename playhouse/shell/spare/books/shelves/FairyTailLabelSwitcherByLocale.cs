namespace Playhouse.Shell;

/// <summary>Hides its object where the app speaks one of these languages.</summary>
public sealed class FairyTailLabelSwitcherByLocale : Component
{
    internal string[] _switchOffLocaleConditions = [];

    protected override void OnWake() => SceneObject.Active = !_switchOffLocaleConditions.Contains(Languages.Code);
}
