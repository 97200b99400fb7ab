namespace Playhouse.Books;

// What a piece leaves to classes of their own, and hands on to them. The names are a fixed vocabulary, also those that nobody reads here.
public sealed partial class MazeComponent
{
    private readonly GridMovement _movement;
    private readonly EnemyWays _ways;
    private readonly MazeContacts _contacts;
    private readonly MazeHero _hero;

    public MazeComponent()
    {
        _movement = new GridMovement(IsCellEmpty, IsWalkable);
        _ways = new EnemyWays(IsCellEmpty);
        _contacts = new MazeContacts(this);
        _hero = new MazeHero(this);
    }

    /// <summary>Whole numbers are the middles of cells.</summary>
    internal float column { get => _movement.Column; set => _movement.Column = value; }

    internal float row { get => _movement.Row; set => _movement.Row = value; }

    internal bool IsOnCell => _movement.IsOnCell;

    internal List<Direction> enemyMoveDirections => _ways.Found;
    internal List<MazeComponent> activeCollisions => _contacts.Active;

    internal Vector3 defaultScale { get => _hero.DefaultScale; set => _hero.DefaultScale = value; }

    internal float targetHeroColumn => _hero.Target.Column;
    internal float targetHeroRow => _hero.Target.Row;
    internal bool fingerDown => _hero.IsFingerDown;
    internal bool useJoystick => _hero.UsesJoystick;
    internal float joystickPressColumn => _hero.Joystick.Press?.Column ?? -1;
    internal float joystickPressRow => _hero.Joystick.Press?.Row ?? -1;
    internal float joystickDeltaX => _hero.Joystick.Delta.X;
    internal float joystickDeltaY => _hero.Joystick.Delta.Y;

    /// <summary>Comes in every frame with the cell under the finger.</summary>
    public void MoveHeroTo(int column, int row, bool mouseDown) => _hero.Follow(column, row, mouseDown);

    /// <summary>It still goes where the finger was.</summary>
    public void MoveHeroFingerUp() => _hero.FingerUp();

    private void HeroMovementUpdate() => _hero.Walk();

    private void CheckHeroCollisions() => _contacts.CheckHero();

    private void CheckTrailCollisions() => _contacts.CheckTrail();
}
