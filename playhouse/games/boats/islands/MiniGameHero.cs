using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>Shows the hero on an island while he plays there, and hides the one on board, so that there is only one of him.</summary>
public class MiniGameHero : Component
{
    /// <summary>The hero of each world whose boats come here.</summary>
    internal HeroDatum[] _heroDatum = [];

    private bool _isOnIsland;

    public Animator? heroAnimator { get; private set; }

    public SceneObject? hero { get => field.Alive(); private set; }

    protected override void OnDestroy()
    {
        // The boat outlives the sea, which may be left while he plays here.
        if (_isOnIsland)
            Hero.instance?.SceneObject.Active = true;
    }

    public void Initialize()
    {
        if (hero != null || _heroDatum.Length == 0)
            return;
        var world = BoatData.instance?.IslandType;
        var datum = Array.Find(_heroDatum, datum => datum.garageType == world) ?? _heroDatum[0];
        hero = datum.heroTemplate.Make(SceneObject);
        hero.Transform.LocalPosition = Vector3.Zero;
        heroAnimator = hero.GetBelow<Animator>(Search.All);
        heroAnimator?.KeepsState = true;
        hero.Active = false;
    }

    public void EnableHero() => Show(isOnIsland: true);

    public void DisableHero() => Show(isOnIsland: false);

    private void Show(bool isOnIsland)
    {
        if (hero is not { } own)
            return;
        own.Active = _isOnIsland = isOnIsland;
        Hero.instance?.SceneObject.Active = !isOnIsland;
    }

    /// <param name="garageType">The world of his boats.</param>
    internal sealed record HeroDatum(Template heroTemplate, IslandType garageType);
}
