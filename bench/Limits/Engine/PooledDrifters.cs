/*
 * Times frames while 500 spawned objects drift and wrap. The build callback makes one sprite and
 * one pair of settings, then gives the spawner MakeThing as its factory and ConfigurePosition from
 * the bounds component. FrameTimer lets 300 frames pass before it times 600.
 */
using Playhouse.Gameplay;
using Stage;

namespace Bench.Limits;

/// <summary>Things from a pool that drift over the picture and come in again on the other side.</summary>
internal sealed class PooledDrifters : ILimit
{
    private const int Things = 500;

    public string Name => $"{Things} pooled things that drift and wrap";
    public double Max => 0.5;
    public string Unit => "ms a frame";

    public double Measure() => FrameTimer.Measure(root =>
    {
        var sprite = FrameTimer.MakeSprite();
        var drift = new MovementData { _speed = 3 };
        var picture = new RepeatPositionData { _maxAxisDistance = (10, 6) };
        var places = root.Add(new ConfigurePositionInBounds { _size = (20, 12) });
        root.AddSpawner("Thing", MakeThing, places.ConfigurePosition).Spawn(Things);

        SceneObject MakeThing()
        {
            var mover = new DirectionMover { _movementData = drift };
            var repeater = new ObjectPositionRepeater { _repeatPositionData = picture };
            // Both are begun before the SceneObject that carries them exists, so Begin can't count
            // on an owner here.
            mover.Begin();
            repeater.Begin();
            return new SceneObject("Thing", new SpriteRenderer { Sprite = sprite }, mover, repeater);
        }
    });
}
