/*
 * Checks when a hint hand appears beside a finger that is already on the screen. The test puts a
 * sled and its hint in a scene, presses near the right edge and waits for the hand. SledHint
 * passes the sled's place and state to DriveHint, which decides.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;

namespace Playhouse.Tests.Games.Vehicles;

public sealed class DriveHintTests : GameTests
{
    /// <summary>
    /// A sled going forward needs no hand, nor does one going back because it is driven back.
    /// Rolling back by itself brings the hand, and so does standing still, even while driven back.
    /// </summary>
    [Theory]
    [InlineData(2, false, false)]
    [InlineData(-4, true, false)]
    [InlineData(-4, false, true)]
    [InlineData(0, true, true)]
    public void Beside_a_finger_the_hand_comes_unless_the_vehicle_goes_where_that_drives_it(float speed, bool isDrivenBack, bool comes)
    {
        Open("Room A");
        var root = Scenes.Active.Root;
        var sled = root.Add("Sled").Add(new Sled { _speed = speed, _isDrivenBack = isDrivenBack });
        root.Add("Hint", new SledHint { _hand = root.AddHand(), _press = root.Add("Press"), _sled = sled });

        // At the edge it might be a thumb that only holds the tablet.
        Running.Press((1910, 300));
        Assert.Equal(comes, Running.TryPlayUntil(() => Scenes.Find<HintHand>()!.Alpha > 0, seconds: 15));
    }

    private sealed class Sled : Component
    {
        internal float _speed;
        internal bool _isDrivenBack;

        /// <summary>
        /// The sled really has to move, as the hint is given its position as well as its speed.
        /// </summary>
        protected override void OnFrame() => Transform.Position += (_speed * Clock.FrameTime, 0, 0);
    }

    private sealed class SledHint : DriveHint<Sled>
    {
        internal Sled _sled = null!;

        protected override Vector2 Pedal => (1700, 300);

        protected override float? Way => _sled.Transform.Position.X;

        protected override bool IsGoing => _sled._speed > 0;

        protected override bool IsDrivenBack => _sled._isDrivenBack;

        protected override Sled? NextTarget() => _sled;
    }
}
