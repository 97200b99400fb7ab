using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Has a pancake ready at all times, and tosses it up at a touch.</summary>
internal sealed class Pan : Component
{
    internal Cafe _cafe = null!;
    internal SimpleSpawner _spawner = null!;
    internal Figure _stove = null!;

    /// <summary>The part that dips and swings.</summary>
    internal Transform _pan = null!;

    /// <summary>Where a pancake lies in the pan.</summary>
    internal SceneObject _seat = null!;

    private Pancake _ready = null!;
    private Tween? _swing;

    protected override void OnWake()
    {
        _spawner._onObjectSpawned.Add(PourIn);
        _spawner.SpawnObject(1);
    }

    public void Toss()
    {
        Content.Sound("pancake-flip").PlayOnce();
        _cafe.Name(CafeId.Pancakes);
        Swing();
        var tossed = _ready.SceneObject;
        tossed.SetParent(SceneObject.Parent!);
        _spawner.SpawnObject(1);
        CafeSignals.Send<GameplayPieceChannel.OnGameplayPieceClicked>(tossed);
    }

    private void PourIn(SceneObject spawned)
    {
        var pancake = spawned.Get<Pancake>()!;
        pancake._piece._wrongBehaviour.Add(() => TakeBack(pancake));
        pancake._piece._overflowed.Add(() => TakeBack(pancake));
        pancake._piece._overflowed.Add(CafeSignals.Send<GameplayPieceChannel.PieceOverflowedSignal>);
        LieDown(pancake);
        pancake.PuffUp();
    }

    private void TakeBack(Pancake pancake)
    {
        pancake.SceneObject.SetParent(SceneObject.Parent!);
        pancake.LeapBackTo(_seat.Transform.Position).OnDone(() =>
        {
            // It covers the one that has come meanwhile.
            _ready.SceneObject.Destroy();
            LieDown(pancake);
            pancake.Simmer();
            Swing();
            Laugh();
        });
    }

    private void LieDown(Pancake pancake)
    {
        _ready = pancake;
        pancake.SceneObject.SetParent(_seat);
        pancake.Transform.LocalPosition = Vector3.Zero;
        pancake._group.Order = 1;
    }

    private void Swing()
    {
        _swing?.Finish();
        _swing = _pan.PunchTurn(-9, 0.5f, swings: 5);
    }

    private void Laugh()
    {
        Content.Sound("hippo-giggle").PlayOnce(pitch: 1.5f);
        _stove.Show("eyes.happy");
        CancelDelays();
        Delay(() => _stove.Show("eyes.open"), 1.2f);
    }
}
