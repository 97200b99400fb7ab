namespace Playhouse.Games.Planes;

/// <summary>Keeps track of all things in the sky of a flight, for all spawners.</summary>
internal sealed class SkyObjectRegistry
{
    private static readonly PerRun<SkyObjectRegistry> _current = new(static () => new());

    public static SkyObjectRegistry Current => _current.Value;

    public List<SpawnedObjectBase> Things { get; } = [];

    /// <summary>Where the camera was when the latest thing had its time.</summary>
    public Vector3 LastCamera { get; set; }

    public void Clear()
    {
        Things.Clear();
        LastCamera = Vector3.Zero;
    }

    /// <summary>Whether something has the sky at a place for itself.</summary>
    /// <param name="usualRadius">How near it has to be in its usual size. While it is smaller, it needs less.</param>
    public bool IsTaken(Vector2 place, float usualRadius)
    {
        foreach (var thing in Things)
            if (thing.SpawnItem.room > 0 && ((Vector2)thing.Transform.Position - place).Length < usualRadius * thing.Transform.Scale.Y)
                return true;
        return false;
    }

    /// <summary>Whether anything is nearer than this, or than the room that it needs itself.</summary>
    public bool IsIntersecting(Vector3 place, float room)
    {
        foreach (var thing in Things)
            if ((thing.Transform.Position - place).Length < MathF.Max(room, thing.SpawnItem.room))
                return true;
        return false;
    }

    /// <summary>Lets its spawner take back all that hangs nearer than this.</summary>
    public void MakeRoom(Vector2 place, float radius, SceneObject except)
    {
        for (var i = Things.Count - 1; i >= 0; i--)
            if (Things[i] is { PauseAway: false } thing && thing.SceneObject != except
                && ((Vector2)thing.Transform.Position - place).Length < radius)
                thing.OnAway.Raise(thing);
    }
}
