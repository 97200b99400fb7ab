namespace Playhouse.Books;

// What a piece leaves to classes of their own, and hands on to them.
public sealed partial class MazeComponent
{
    private readonly GridMovement _movement;
    private readonly EnemyWays _ways;
    private readonly MazeContacts _contacts;

    public MazeComponent()
    {
        _movement = new GridMovement(IsCellEmpty, IsWalkable);
        _ways = new EnemyWays(IsCellEmpty);
        _contacts = new MazeContacts(this);
    }

    /// <summary>Whole numbers are the middles of cells.</summary>
    internal float column { get => _movement.Column; set => _movement.Column = value; }

    internal float row { get => _movement.Row; set => _movement.Row = value; }

    internal bool IsOnCell => _movement.IsOnCell;

    internal List<Direction> enemyMoveDirections => _ways.Found;
    internal List<MazeComponent> activeCollisions => _contacts.Active;

    private void CheckHeroCollisions() => _contacts.CheckHero();

    private void CheckTrailCollisions() => _contacts.CheckTrail();
}
