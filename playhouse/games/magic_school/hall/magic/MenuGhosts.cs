namespace Playhouse.Games.MagicSchool;

/// <summary>Lets one of its groups of ghosts come. It starts after them, as it hides itself then, and nothing hidden starts.</summary>
[HookOrder(1)]
public sealed class MenuGhosts : MenuMagicEffect
{
    internal MenuGhostGroup[] _ghostGroups = [];
    internal readonly SceneEvent EnableGhostsGroup = new();

    protected override ASignal? Wand => Signals.Get<MagicWandEnableGhostsSignal>();

    public override void InitObject()
    {
        base.InitObject();
        EnableGroups();
    }

    public override void DisableObject()
    {
        base.DisableObject();
        DisableGroups();
    }

    public void EnableGroups()
    {
        var group = Chance.Pick(_ghostGroups);
        EnableGhostsGroup.Raise();
        group.SceneObject.Active = true;
        foreach (var ghost in group._ghosts)
            ghost.InitObject();
    }

    public void DisableGroups()
    {
        foreach (var group in _ghostGroups)
            foreach (var ghost in group._ghosts)
                ghost.DisableObject();
    }

    protected override void Hide()
    {
        base.Hide();
        foreach (var group in _ghostGroups)
            group.SceneObject.Active = false;
    }
}
