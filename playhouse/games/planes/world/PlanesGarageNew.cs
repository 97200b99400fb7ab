namespace Playhouse.Games.Planes;

/// <summary>The gate of a plane's hangar.</summary>
public sealed class PlanesGarageNew : Component
{
    internal Animator _gate = null!;

    /// <summary>Of the gate, which a plane that comes home rolls past.</summary>
    internal SortingGroup _doorSorting = null!;

    private static readonly NameId _open = "GarageDoorOpen";
    private static readonly NameId _close = "GarageDoorClose";

    public SortingGroup DoorSorting { get => _doorSorting; set => _doorSorting = value; }

    public void OpenGate() => _gate.Play(_open);

    public void CloseGate() => _gate.Play(_close);
}
