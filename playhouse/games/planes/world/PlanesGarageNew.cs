namespace Playhouse.Games.Planes;

/// <summary>The gate of a plane's hangar.</summary>
public sealed class PlanesGarageNew : Component
{
    internal Animator _gate = null!;

    /// <summary>Sorts the gate, which a plane that comes home rolls past.</summary>
    internal SortingGroup _doorSorting = null!;

    internal SoundClip? _opens;
    internal SoundClip? _closes;

    private static readonly NameId _open = "GarageDoorOpen";
    private static readonly NameId _close = "GarageDoorClose";

    public SortingGroup DoorSorting { get => _doorSorting; set => _doorSorting = value; }

    public void OpenGate() => Move(_open, _opens);

    public void CloseGate() => Move(_close, _closes);

    private void Move(NameId state, SoundClip? sound)
    {
        _gate.Play(state);
        sound?.PlayOnce();
    }
}
