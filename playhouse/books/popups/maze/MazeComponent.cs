using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Makes its node a piece of a maze. Pieces stand in the cells of a <see cref="Maze"/>, and walk from one to the next.</summary>
public sealed partial class MazeComponent : BaseComponent
{
    /// <summary>It can be touched, and bars the way.</summary>
    internal bool mazeCollisionEnabled = true;

    /// <summary>Null outside of mazes.</summary>
    internal Maze? maze;

    internal Type type;

    /// <summary>It bars no way.</summary>
    internal bool trigger;

    /// <summary>One piece may stand in several cells: this is a copy for a further one.</summary>
    internal MazeComponent? cloneOf;

    /// <summary>Where it may walk, row by row from the lower left.</summary>
    internal bool[]? map;

    /// <summary>Where it may start. What doesn't walk stands in all of them.</summary>
    internal (int Column, int Row)[] spawnPoints = [];

    /// <summary>The cells in which the hero wins.</summary>
    internal (int Column, int Row)[] winPoints = [];

    /// <summary>Cells a second.</summary>
    internal float speed = 6;

    internal Direction moveDirection;

    /// <summary>The board's setting.</summary>
    internal bool joystickControl = true;

    /// <summary>The hero hasn't found it.</summary>
    internal bool IsMissing => type == Type.Solve && HasPlace && CanBeTouched;

    /// <summary>It sends the hero back to the start.</summary>
    internal bool IsDangerous => type == Type.Enemy && HasPlace && CanBeTouched;

    internal MazeComponent Original => cloneOf ?? this;

    internal bool CanBeTouched => Original.mazeCollisionEnabled;

    /// <summary>The book's map has a place for it.</summary>
    internal bool HasPlace => map != null && spawnPoints.Length > 0;

    private float UsualSpeed => type == Type.Enemy ? 3 : 6;

    public override void Initialize(Table data)
    {
        type = TypeOf(data.Get("type", ""));
        trigger = data.Get("is_trigger", false);
    }

    public override void Reset()
    {
        moveDirection = Direction.None;
        mazeCollisionEnabled = true;
        defaultScale = default;
        activeCollisions.Clear();
        if (map != null)
            SceneObject.Active = true;
        speed = UsualSpeed;
        MoveHeroTo(-1, -1, mouseDown: false);
    }

    protected override void OnEnable()
    {
        moveDirection = Direction.None;
        if (maze == null || cloneOf != null)
            return;
        speed = UsualSpeed * Math.Max(maze.columns, maze.rows) / 32;
        Spawn();
    }

    protected override void OnFrame()
    {
        if (!HasPlace || maze is not { won: false, astar: not null })
            return;
        switch (type)
        {
            case Type.Hero:
                HeroMovementUpdate();
                CheckHeroCollisions();
                break;
            case Type.Enemy:
                EnemyMovementUpdate();
                break;
            case Type.Trail:
                TrailMovementUpdate();
                CheckTrailCollisions();
                break;
        }
    }

    protected override void OnDisable()
    {
        TweenUI.Stop(this);
        if (cloneOf != null)
            node!.RemoveCopy();
        else if (defaultScale != default)
            Transform.Scale = defaultScale;
    }

    /// <summary>Takes its place at the start, or again after an enemy has caught the hero.</summary>
    internal void Spawn()
    {
        if (!HasPlace)
            return;
        SceneObject.Active = true;
        switch (type)
        {
            case Type.Hero or Type.Enemy or Type.Trail:
                var (startColumn, startRow) = Chance.Pick(spawnPoints);
                SetPosition(startColumn, startRow);
                moveDirection = Direction.None;
                MoveHeroTo(-1, -1, mouseDown: false);
                break;
            case Type.Collision or Type.Solve:
                SetPosition(spawnPoints[0].Column, spawnPoints[0].Row);
                foreach (var (otherColumn, otherRow) in spawnPoints.AsSpan(1))
                    AddClone(otherColumn, otherRow);
                break;
        }
    }

    internal void SetPosition(float newColumn, float newRow) => _movement.PlaceAt(newColumn, newRow);

    private void ShowPlace() => Transform.LocalPosition = maze!.MazeToWorldPosition(column, row);

    private void AddClone(int atColumn, int atRow)
    {
        var original = node!;
        var copy = original.CopyInto(original.parent!);
        copy.UpdateVisibility();
        var clone = copy.mazeComponent ??= copy.SceneObject.Add(new MazeComponent { node = copy });
        clone.type = type;
        clone.trigger = trigger;
        clone.cloneOf = this;
        clone.maze = maze;
        clone.map = map;
        clone.spawnPoints = spawnPoints;
        clone.SetPosition(atColumn, atRow);
        maze!.entities.Add(clone);
    }
}
