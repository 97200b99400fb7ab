using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A finger on a bucket takes a ball out. Let go over the buckets, the ball finds its way by itself.</summary>
internal sealed class Scooping : Component
{
    internal SimpleSpawner _spawner = null!;
    internal WatchingEyesInvoker _eyes = null!;

    /// <summary>Y below which a ball is still over the buckets.</summary>
    internal float _height;

    private Ball? _ball;

    protected override void OnWake() => _spawner._onObjectSpawned.Add(ball => _ball = ball.Get<Ball>());

    protected override void OnFrame()
    {
        if (_ball == null)
            return;
        if (Get<FirstFinger>()!.IsDown)
            _eyes.TryWatch(_ball.Transform.Position);
        else
            LetGo();
    }

    public void Take()
    {
        LetGo();
        _spawner.SpawnObject(1);
        _eyes.TryEnableWatch();
    }

    public void Carry(Vector2 finger) => _ball?.Follow(finger);

    private void LetGo()
    {
        if (_ball is not { } ball)
            return;
        _ball = null;
        _eyes.TryDisableWatch();
        if (ball.Transform.Position.Y < _height || Get<FirstFinger>()!.HasSlipped)
            CafeSignals.Send<GameplayPieceChannel.OnGameplayPieceClicked>(ball.SceneObject);
        else
            ball.Drop();
    }
}
