namespace Playhouse.Games.Planes;

/// <summary>Shows one version of some scenery, another one on each flight.</summary>
public sealed class RandomEnvironment : Component
{
    internal SceneObject[] versions = [];

    protected override void OnStart()
    {
        if (versions.Length == 0)
            return;
        var shown = Chance.Pick(versions);
        foreach (var version in versions)
            version.Active = version == shown;
    }
}
