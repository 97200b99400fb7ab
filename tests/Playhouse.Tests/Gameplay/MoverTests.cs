using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class MoverTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SceneObject _thing;
    private int _heard;

    public MoverTests() => _thing = _host.Root.Add("parent", at: (10, 0)).Add("thing", at: (1, 0));

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("", 2, 4, 6)]
    [InlineData("relative", 3, 7, 13)]
    [InlineData("offset", 3, 7, 13)]
    [InlineData("rect", 2, 4, 6)]
    public void Steps_share_the_time_and_lead_to_places_or_by_ways(string kind, float first, float second, float third)
    {
        var mover = kind switch
        {
            "offset" => new SequencedOffsetMover(),
            "rect" => new SequencedRectMover(),
            _ => new SequencedMover(),
        };
        mover._sequenceData = new() { _vector3values = [(2, 0), (4, 0), (6, 0)], _duration = 3, _isRelative = kind == "relative" };
        mover._moved.Add(() => _heard++);
        _thing.Add(mover);
        var start = _thing.Transform.LocalPosition;

        mover.Begin();
        foreach (var x in (float[])[first, second, third])
        {
            Assert.Equal(0, _heard);
            _host.Play(1);
            Assert.Equal(x, _thing.Transform.LocalPosition.X, 0.001f);
        }
        Assert.Equal(1, _heard);

        mover.Begin();
        mover.Begin();
        _host.Play(0.5f);
        mover.ResetToDefault();
        _host.Play(3);
        Assert.Equal((start, 1), (_thing.Transform.LocalPosition, _heard));
    }

    [Fact]
    public void Nobody_hears_of_a_movement_whose_block_is_gone()
    {
        var mover = _thing.Add(new SequencedMover { _sequenceData = new() { _duration = 1 } });
        mover._moved.Add(() => _heard++);
        mover.Begin();
        mover.DestroyComponentNow();
        _host.Play(2);
        Assert.Equal(0, _heard);
    }

    [Theory]
    [InlineData(2, 8, 0.82f, 0)]
    [InlineData(20, 0, 2, 10)]
    [InlineData(0, 0, 0, 0)]
    public void Farther_jumps_are_higher_and_longer(float x, float y, float seconds, float height)
    {
        var jumper = _thing.Add(new Jumper { _jumpData = new JumpData() });
        jumper._jumpCompleted.Add(() => _heard++);
        Vector2 start = _thing.Transform.Position;
        jumper.SetPosition(start + new Vector2(x, y));
        _host.Play(seconds / 2);
        Assert.Equal(start.Y + y / 2 + height, _thing.Transform.Position.Y, 0.1f);
        _host.Play(seconds / 2 - 0.05f);
        Assert.Equal(0, _heard);
        _host.Play(0.1f);
        Assert.Equal((1, start.X + x), (_heard, _thing.Transform.Position.X));

        jumper.Jump();
        jumper.EndJump();
        _host.Play(3);
        Assert.Equal(1, _heard);
    }

    [Fact]
    public void A_jump_out_of_the_air_lands_on_the_ground()
    {
        var jump = _thing.Add(new SimpleJump { _jumpData = new JumpData() });
        jump._jumpBegan.Add(() => _heard++);
        jump._jumpCompleted.Add(() => _heard += 10);
        jump.Jump();
        _host.Play(0.5f);
        Assert.Equal(5, _thing.Transform.Position.Y, 0.01f);
        jump.Jump();
        _host.Play(1.1f);
        Assert.Equal(((Vector3)(11, 0), 12), (_thing.Transform.Position, _heard));
    }

    [Fact]
    public void Positions_are_taken_at_once_smoothly_or_ever_more_slowly()
    {
        var (setter, smooth, slow) = (new PositionSetter { _local = true, _targetPosition = (3, 4) }, new SmoothDisplacement(),
            new OptimizedSmoothDisplacement());
        _thing.Add(setter);
        setter.SetTargetPosition();
        Assert.Equal((3, 4), _thing.Transform.LocalPosition);
        setter.ResetToDefault();
        Assert.Equal((1, 0), _thing.Transform.LocalPosition);

        _thing.Add(smooth);
        smooth.SetPosition((0, 0));
        _host.Play(0.1f);
        smooth.SetPosition((1.3f, 0.7f));
        _host.Play(0.21f);
        var place = _thing.Transform.Position;
        Assert.Equal(0, Vector2.Distance((1.3f, 0.7f), place), 0.001f);

        _thing.Add(slow);
        slow.SetPosition((5, 5));
        _host.Play(0.1f);
        Assert.Equal(place, _thing.Transform.Position);
        slow.BeginMove((0, 0.7f));
        slow.SetPosition((2.3f, 0.7f));
        _host.Host.Frame(0.02f);
        Assert.Equal(1.4f, _thing.Transform.Position.X, 0.001f);
        Assert.Equal(0, Garbage.Of(_host.Frame));
        slow.Enabled = false;
        slow.Enabled = true;
        place = _thing.Transform.Position;
        _host.Play(0.1f);
        Assert.Equal(place, _thing.Transform.Position);
    }

    [Fact]
    public void A_texture_scrolls_evenly_by_its_way_on_this_object_alone()
    {
        var shared = new Material(Shaders.Sprite);
        _thing.Add(new SpriteRenderer { Material = shared });
        var mover = _thing.Add(new TextureMover { _movementData = new TextureMovementData() });
        mover.Begin();
        mover.Begin();
        foreach (var offset in (float[])[0.25f, 0.5f, 0.75f, 0, 0.25f])
        {
            _host.Play(1.25f);
            Assert.Equal(offset, _thing.Get<Renderer>()!.Material!.GetOffset("_MainTex").X % 1, 0.01f);
        }
        mover.End();
        _host.Play(1);
        Assert.Equal(0.25f, _thing.Get<Renderer>()!.Material!.GetOffset("_MainTex").X, 0.01f);
        Assert.Equal(Vector2.Zero, shared.GetOffset("_MainTex"));
    }
}
