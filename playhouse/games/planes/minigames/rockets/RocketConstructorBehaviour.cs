using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>Begins and ends the workshop's game, in which a rocket is built from the bottom up.</summary>
public sealed class RocketConstructorBehaviour : SoleComponent<RocketConstructorBehaviour>
{
    /// <summary>Seen while the child plays, with the middle of the picture at its place.</summary>
    internal SceneObject body = null!;

    /// <summary>Seconds in which a part flies to its place.</summary>
    internal float _moveSpeed = 0.5f;

    /// <summary>Seconds in which the parts on offer grow and shrink.</summary>
    internal float _scaleSpeed = 0.2f;
    internal readonly SceneEvent rocketGameStarted = new();
    internal readonly SceneEvent rocketGameReset = new();

    private bool _gameStarted;

    public float MoveSpeed => _moveSpeed;

    public float ScaleSpeed => _scaleSpeed;

    /// <summary>Whether the game runs, which each <see cref="Init"/> changes.</summary>
    internal bool IsStarted => _gameStarted;

    protected override void OnWake() => Publish();

    protected override void OnStart() => body.Active = false;

    /// <summary>Starts the game, and the next time resets it.</summary>
    public void Init()
    {
        if (_gameStarted)
            ResetGame();
        else
            StartGame();
        _gameStarted = !_gameStarted;
    }

    public void StartGame()
    {
        Log.Info("Game Started");
        rocketGameStarted.Raise();
        body.Active = true;
        PlaneCamera.instance?.Target = body;
    }

    public void ResetGame()
    {
        Log.Info("Game Reset");
        rocketGameReset.Raise();
    }
}
