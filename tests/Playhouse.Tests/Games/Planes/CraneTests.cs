/*
 * Builds a crane with two hooks and two bridges of three and two parts, and plays the building
 * game by calling the drag methods of the parts. Put, Drag and Hold stand for the child's finger,
 * and the test host plays the time that hooks, falls and bridge changes take. A listener on each
 * part writes its latest state into _states, which most checks read. Init comes after a short play
 * so that all components have started, and after ResetCrane it has to be called again.
 */
using Playhouse.Games.Planes;
using static Playhouse.Games.Planes.BridgePart;

namespace Playhouse.Tests.Games.Planes;

/// <summary>
/// Two bridges and two hooks, far from the middle of the world. Places stand 5 apart on the ground, and the last part of a bridge rests on
/// its first.
/// </summary>
public sealed class CraneTests : IDisposable
{
    /// <summary>
    /// So far from zero, a local position mistaken for a world position would show at once.
    /// </summary>
    private static readonly Vector2 _site = (1000, 14);

    private readonly TestHost _host = new();
    private readonly SceneObject _game;
    private readonly CraneController _crane = new();
    /// <summary>
    /// Filled by the listeners added in MakePart. Reading a part that has not yet reported a state
    /// throws.
    /// </summary>
    private readonly Dictionary<BridgePart, PartState> _states = [];

    public CraneTests()
    {
        _game = _host.Root.Add("Game", at: _site, _crane);
        foreach (var x in (float[])[-5, 5])
            _crane._hooks.Add(MakeHook(x));
        foreach (var count in (int[])[3, 2])
            _crane._bridges.Add(MakeBridge(count));
        _crane._bridges[1].Active = false;
        _host.Play(0.1f);
        _crane.Init();
        // Time for both hooks to bring their parts.
        _host.Play(2);
    }

    /// <summary>
    /// Parts of the first bridge only, even while the second is being built.
    /// </summary>
    private BridgePart[] Parts => [.. _crane._bridges[0].Get<Bridge>()!.BridgeParts];

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Parts_without_a_hook_wait_until_one_is_in_its_place()
    {
        // Two hooks carry two of the three parts. The third waits in Reset until the first is
        // accepted and its hook is free.
        Assert.Equal([PartState.Hinged, PartState.Hinged, PartState.Reset], StatesOf(Parts));
        Put(Parts[0]);
        _host.Play(2);
        Assert.Equal([PartState.Accepted, PartState.Hinged, PartState.Hinged], StatesOf(Parts));
        Assert.Equal(Parts[0].PartTargetPlace.Transform.Position, Parts[0].Transform.Position);
    }

    [Fact]
    public void After_the_last_bridge_comes_the_first_again()
    {
        // The first bridge with 3 parts, the second with 2, then the first again, which must be
        // missing all 3 parts although it was completed before.
        foreach (var count in (int[])[3, 2, 3])
        {
            Assert.Equal(count, _crane.MissingParts.Count);
            // Taking the first missing part puts the supporting ones in place before the part that
            // rests on them.
            while (_crane.MissingParts.Count > 0)
            {
                Put(_crane.MissingParts[0]);
                _host.Play(2);
            }
            // Time for the finished bridge to leave and the next to arrive. After the third round
            // that is the second bridge, standing exactly on the site.
            _host.Play(4);
        }
        Assert.Equal([false, true], _crane._bridges.Select(static bridge => bridge.Active));
        Assert.Equal(_site, (Vector2)_crane._bridges[1].Transform.Position);
    }

    [Fact]
    public void What_is_let_go_elsewhere_falls_and_comes_back_on_a_hook()
    {
        var part = Parts[0];
        Drag(part, _site + (0, 3));
        Assert.Equal(PartState.Falling, _states[part]);
        _host.Play(5);
        Assert.Equal(PartState.Hinged, _states[part]);
        Put(part);
        _host.Play(1.5f);
        Assert.Equal(PartState.Accepted, _states[part]);
    }

    [Fact]
    public void A_part_needs_what_it_rests_on()
    {
        Put(Parts[1]);
        _host.Play(3);
        // Parts[2] rests on Parts[0], which is still missing, so it falls. Five seconds later it
        // is back on a hook, and with Parts[0] in place it is taken.
        Put(Parts[2]);
        Assert.Equal(PartState.Falling, _states[Parts[2]]);
        Put(Parts[0]);
        _host.Play(5);
        Put(Parts[2]);
        Assert.Equal(PartState.Accepting, _states[Parts[2]]);
    }

    [Fact]
    public void Two_fingers_build_two_parts_at_once()
    {
        Put(Parts[0]);
        Put(Parts[1]);
        // One part is accepted at a time. The second has been let go on its place, but stays in
        // Drag until the first has arrived and then follows by itself.
        Assert.Equal([PartState.Accepting, PartState.Drag], StatesOf(Parts[..2]));
        _host.Play(2.5f);
        Assert.Equal([PartState.Accepted, PartState.Accepted, PartState.Hinged], StatesOf(Parts));
    }

    [Fact]
    public void A_part_in_the_hand_stays_there_as_others_arrive()
    {
        Put(Parts[0]);
        Parts[1].OnDragStart();
        _host.Play(3);
        Assert.Equal([PartState.Accepted, PartState.Drag, PartState.Hinged], StatesOf(Parts));
        Put(Parts[1]);
        _host.Play(1.5f);
        Assert.Equal(PartState.Accepted, _states[Parts[1]]);
    }

    [Fact]
    public void Caught_in_its_fall_it_is_the_childs_and_its_hook_is_free()
    {
        Drag(Parts[0], _site);
        _host.Play(0.2f);
        Put(Parts[1]);
        _host.Play(1.2f);
        // Caught about 1.5 seconds after it was let go: 0.2, then 0.1 inside Put, then 1.2.
        Parts[0].OnDragStart();
        _host.Play(3);
        Assert.Equal(PartState.Drag, _states[Parts[0]]);
        // Parts[1] is built in and Parts[0] is in the hand, so just Parts[2] may hang on a hook. A
        // second hook in use would still be holding on to the caught part.
        Assert.Single(_crane._hooks, static hook => hook.IsPartHinged);
    }

    /// <summary>
    /// The waits fall at different moments after the first bridge is complete, while it gives way
    /// to the second. Whenever the game is left, it must start over with the first bridge on the
    /// site.
    /// </summary>
    [Theory]
    [InlineData(0.2f)]
    [InlineData(1.5f)]
    [InlineData(3)]
    public void Left_at_any_moment_it_begins_again(float seconds)
    {
        BuildFirst();
        _host.Play(seconds);
        _crane.ResetCrane();
        _host.Play(3);
        _crane.Init();
        _host.Play(2.5f);
        Assert.Equal([PartState.Hinged, PartState.Hinged], StatesOf(Parts[..2]));
        Assert.Equal([true, false], _crane._bridges.Select(static bridge => bridge.Active));
        Assert.Equal(_site, (Vector2)_crane._bridges[0].Transform.Position);
        BuildFirst();
        // The missing parts may already be those of the next bridge, so the check is only that
        // none of the first bridge's are among them.
        Assert.Empty(_crane.MissingParts.Intersect(Parts));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Left_with_a_part_on_its_place_it_begins_again(bool isHeld)
    {
        Put(Parts[0]);
        // Parts[1] is over its place while Parts[0] is still gliding, so the reset meets one part
        // on its way and one waiting, in the hand or let go.
        Hold(Parts[1], PlaceOf(Parts[1]));
        if (!isHeld)
            Parts[1].OnDragEnd();
        _crane.ResetCrane();
        _host.Play(3);
        Assert.Equal([PartState.Reset, PartState.Reset, PartState.Reset], StatesOf(Parts));
        _crane.Init();
        _host.Play(2.5f);
        Assert.Equal([PartState.Hinged, PartState.Hinged, PartState.Reset], StatesOf(Parts));
    }

    [Fact]
    public void Only_one_part_glides_even_as_a_fallen_one_comes_back()
    {
        Put(Parts[0]);
        // Ten below the site is the height of the bridge's bounds, 14 - 10 = 4. The part touches
        // them and is in Reset at once, which must not end the gliding of the other.
        Drag(Parts[1], _site - (0, 10));
        Assert.Equal([PartState.Accepting, PartState.Reset], StatesOf(Parts[..2]));
        Assert.True(_crane.IsAccepting);
    }

    private void BuildFirst()
    {
        foreach (var part in Parts)
        {
            Put(part);
            _host.Play(1.5f);
        }
    }

    private IEnumerable<PartState> StatesOf(IEnumerable<BridgePart> parts) => parts.Select(part => _states[part]);

    private void Put(BridgePart part) => Drag(part, PlaceOf(part));

    /// <summary>
    /// Half a unit off in both directions, so a part found exactly on its place has been moved
    /// there by the game and not by the test.
    /// </summary>
    private static Vector2 PlaceOf(BridgePart part) => (Vector2)part.PartTargetPlace.Transform.Position + (0.5f, 0.5f);

    private void Drag(BridgePart part, Vector2 to)
    {
        Hold(part, to);
        part.OnDragEnd();
    }

    private void Hold(BridgePart part, Vector2 to)
    {
        part.OnDragStart();
        part.Transform.Position = to;
        // The short play lets the colliders meet before the part is let go; without it the part
        // could not know what it is over.
        _host.Play(0.1f);
    }

    private HookController MakeHook(float x)
    {
        var middle = new SceneObject("Middle", new Body { Kind = BodyKind.Kinematic });
        var hook = new HookController
        {
            _midPoint = middle.Transform,
            _partHingePlace = middle.Add("Hinge place").Transform,
            _maxYOffset = 8,
            _ascendDuration = 0.6f,
        };
        _game.Add("Hook", at: (x, 0), hook, middle);
        return hook;
    }

    private SceneObject MakeBridge(int count)
    {
        var bridge = _game.Add("Bridge");
        var store = bridge.Add("Store", at: (0, 9));
        var bounds = bridge.Add("Bounds", at: (0, -10), new BoxCollider { Size = (60, 1), IsTrigger = true });
        var parts = new List<BridgePart>();
        for (var i = 0; i < count; i++)
        {
            // The first two places have support of their own; a third depends on another part.
            var place = new BridgePartPlace { hasSupport = i < 2 };
            // The places are at x = -5, 0 and 5, and 3 below the bridge, which is height 11 in the
            // world.
            bridge.Add($"Place {i}", at: (i * 5 - 5, -3), new BoxCollider { IsTrigger = true }, place);
            parts.Add(MakePart(place, store));
        }
        // Makes the last part rest on the first. A bridge of two has no such tie, so its parts can
        // go in any order.
        if (count > 2)
            parts[0].PartTargetPlace._dependents.Add(parts[^1].PartTargetPlace);
        bridge.Add(new Bridge { _bridgeParts = parts, _levelBounds = bounds });
        return bridge;
    }

    private BridgePart MakePart(BridgePartPlace place, SceneObject store)
    {
        var part = new BridgePart
        {
            _partTargetPlace = place,
            _posConstraint = new Constraint { Turns = false },
            _rotConstraint = new Constraint { Moves = false },
            partRigidbody = new Body { Kind = BodyKind.Kinematic },
            _drag = new DragGesture(),
        };
        // Added before the part enters the scene, so that its very first change of state is noted
        // too.
        part._stateChanged.Add(state => _states[part] = state);
        store.Add("Part",
            part.partRigidbody, new BoxCollider { IsTrigger = true }, part._posConstraint, part._rotConstraint, part, part._drag);
        return part;
    }
}
