namespace Playhouse.Games.Planes;

/// <summary>Somebody or something to meet in the sky, who does something with the plane or its pilot.</summary>
/// <param name="Name">Begins with "meet-", as the folder of its drawings does.</param>
/// <param name="Make">Its middle comes to lie on the plane's way, with what it stands on below.</param>
internal sealed record Encounter(string Name, Func<SceneObject> Make)
{
    /// <summary>The folder with its drawings.</summary>
    public string Folder { get; init; } = $"planes/{Name}";

    /// <summary>From its middle down to its foot, or that of its isle, in units.</summary>
    public float RoomBelow { get; init; } = SpawnItem.UsualRoomBelow;

    public SpawnItem Item => new(new Template(Name, Make)) { isEncounter = true, isLongObject = true, roomBelow = RoomBelow };
}
