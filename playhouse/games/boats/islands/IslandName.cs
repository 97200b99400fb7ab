using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The narrator names an island when it opens.</summary>
public sealed class IslandName : Component
{
    internal Island _island = null!;
    internal SoundClip? _line;

    /// <summary>Seconds until the name is said: the one who lives there calls first.</summary>
    private const float Pause = 1.2f;

    private Narrator? _narrator;

    protected override void OnWake() => _island.onOpenComplete.Add(() => Delay(Say, Pause));

    protected override void OnStart() => _narrator = Scenes.Find<Narrator>();

    public void Say()
    {
        if (_line != null && Island.opened == _island)
            _narrator?.Say(_line);
    }
}
