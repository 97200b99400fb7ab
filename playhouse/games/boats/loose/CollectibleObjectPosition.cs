namespace Playhouse.Games.Boats;

/// <summary>Knows whether a loose thing is on an island or in the boat, and whether it sinks.</summary>
public sealed class CollectibleObjectPosition : Component
{
    /// <summary>From this mass on it lies on the ground of the sea.</summary>
    internal float _minMassToDrown = 1.5f;

    /// <summary>How much deeper it begins then.</summary>
    internal float _spawnY_Offset = 5;

    /// <summary>What floats higher would fly before an open island.</summary>
    private const float HighestAtIsland = -1;
    private const float HeightAtIsland = -2.2f;

    private Body? rigidBody2D;

    public bool isDrownable { get; private set; }

    public bool isOnIsland { get; private set; }

    public bool IsOnBoat { get; private set; }

    protected override void OnWake() => rigidBody2D = Get<Body>();

    protected override void OnStart()
    {
        isDrownable = rigidBody2D?.Mass >= _minMassToDrown;
        if (isDrownable && !isOnIsland)
            Transform.Position -= (0, _spawnY_Offset, 0);
        ListenUntilDestroyed(Island.onOpenAction, OnIslandEnter);
    }

    public void SetOnIsland(bool value) => isOnIsland = value;

    public void SetOnBoat(bool value) => IsOnBoat = value;

    private void OnIslandEnter()
    {
        if (isOnIsland || IsOnBoat || BoatDrag.instance == null || Transform.Position.Y <= HighestAtIsland)
            return;
        Transform.Position = Transform.Position with { Y = HeightAtIsland };
        if (rigidBody2D is { Kind: BodyKind.Dynamic } body)
            body.Velocity = Vector2.Zero;
    }
}
