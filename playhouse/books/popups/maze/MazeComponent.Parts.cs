namespace Playhouse.Books;

// What a piece leaves to classes of their own, and hands on to them. The names are a fixed vocabulary, also those that nobody reads here.
public sealed partial class MazeComponent
{
    private readonly GridMovement _movement;
    private readonly EnemyWays _ways;
    private readonly MazeContacts _contacts;
    private readonly HeroSteering _steering;

    public MazeComponent()
    {
        _movement = new GridMovement(IsCellEmpty, IsWalkable, ShowPlace);
        _ways = new EnemyWays(IsCellEmpty);
        _contacts = new MazeContacts(this);
        _steering = new HeroSteering(this);
    }

    /// <summary>Whole numbers are the middles of cells.</summary>
    internal float column => _movement.Column;

    internal float row => _movement.Row;

    internal bool IsOnCell => _movement.IsOnCell;

    internal List<Direction> enemyMoveDirections => _ways.Found;
    internal List<MazeComponent> activeCollisions => _contacts.Active;

    internal Vector3 defaultScale { get => _steering.DefaultScale; set => _steering.DefaultScale = value; }

    internal float targetHeroColumn => _steering.Target.Column;
    internal float targetHeroRow => _steering.Target.Row;
    internal bool fingerDown => _steering.IsFingerDown;
    internal bool useJoystick => _steering.UsesJoystick;
    internal float joystickPressColumn => _steering.Joystick.Press?.Column ?? -1;
    internal float joystickPressRow => _steering.Joystick.Press?.Row ?? -1;
    internal float joystickDeltaX => _steering.Joystick.Delta.X;
    internal float joystickDeltaY => _steering.Joystick.Delta.Y;

    /// <summary>Comes in every frame with the cell under the finger.</summary>
    public void MoveHeroTo(int column, int row, bool mouseDown) => _steering.Follow(column, row, mouseDown);

    /// <summary>It still goes where the finger was.</summary>
    public void MoveHeroFingerUp() => _steering.FingerUp();

    private void HeroMovementUpdate() => _steering.Walk();

    private void CheckHeroCollisions() => _contacts.CheckHero();

    private void CheckTrailCollisions() => _contacts.CheckTrail();
}
