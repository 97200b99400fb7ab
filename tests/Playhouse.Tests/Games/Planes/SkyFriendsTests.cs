using Director;
using Playhouse.Games.Planes;

namespace Playhouse.Tests.Games.Planes;

/// <summary>What the small friends of the sky do when a finger or the plane comes.</summary>
public sealed class SkyFriendsTests : IDisposable
{
    private readonly SkyRig _sky = new();
    private readonly Driver _child = new();

    public void Dispose() => _sky.Dispose();

    [Fact]
    public void A_plant_grows_in_the_rain_alone_and_begins_anew_at_a_touch()
    {
        var animator = new Animator(new AnimatorMachine { Parameters = [Parameter.Float("growth")], States = ["Grows", "Reset"] });
        _sky.Root.Add("Plant", new CircleCollider { IsTrigger = true }, animator, new Growing { _growthSpeed = 3 });
        var rain = _sky.Root.Add("Other area", at: (9, 0), new CircleCollider { IsTrigger = true });
        _sky.Play(0.1f);
        rain.Transform.Position = Vector3.Zero;
        _sky.Play(1);
        Assert.Equal(0, animator.GetFloat("growth"));

        rain.Name = Growing.Area;
        _sky.Play(1);
        Assert.InRange(animator.GetFloat("growth"), 0.9f, 0.97f);
        _sky.Play(5);
        Assert.InRange(animator.GetFloat("growth"), 0.99f, 1);

        rain.Active = false;
        _child.Tap((960, 540));
        _sky.Frame();
        Assert.Equal(("Reset", 0), (animator.Current.StateName, animator.GetFloat("growth")));
    }

    [Fact]
    public void Only_the_first_reminder_sends_the_pigeon_each_time_that_it_comes()
    {
        var pigeon = new PigeonController();
        var sent = 0;
        pigeon._tapped.Add(() => sent++);
        var thing = _sky.Root.Add("Pigeon", new Animator(AnimatorMachine.Reactions("idle", "Tap")), pigeon);
        pigeon.OnTap();
        pigeon.OnTap();
        Assert.Equal(1, sent);
        (thing.Active, thing.Active) = (false, true);
        pigeon.OnTap();
        Assert.Equal(2, sent);
    }

    [Fact]
    public void The_twelfth_hit_of_a_pinata_is_strong_and_then_each_twenty_first()
    {
        var animator = new Animator(AnimatorMachine.Reactions("idle", "OnHit", "SuperHit"));
        var body = new Body { GravityFactor = 0 };
        var pinata = new PinataController
        {
            _animator = animator,
            _sound = new PlanesSound(),
            _squareParticle = new ParticleEmitter(),
            _hitParticle = new ParticleEmitter(),
            _superHitParticle = new ParticleEmitter(),
        };
        _sky.Root.Add("Pinata", body, new CircleCollider(), animator, pinata._sound, pinata,
            pinata._squareParticle, pinata._hitParticle, pinata._superHitParticle);

        var (strong, sides) = (new List<int>(), new List<int>());
        for (var i = 1; i <= 33; i++)
        {
            pinata.PinataClick();
            pinata.PinataClick();
            _sky.Play(0.1f);
            if (animator.IsIn("SuperHit"))
                strong.Add(i);
            sides.Add(MathF.Sign(body.Velocity.X));
            _sky.Play(0.3f);
        }
        Assert.Equal([12, 33], strong);
        Assert.Equal([1, -1, 1, -1], sides[..4]);
    }

    [Fact]
    public void A_finger_bursts_one_bubble_and_none_that_is_farther_away()
    {
        var bubbles = new ParticleEmitter { PlayOnEnable = false, Life = 9 };
        var canon = new BubbleCanon { bubblesParticleSystem = bubbles, _drops = new ParticleEmitter { Rate = 0 }, _bubbleBurst = [null!] };
        _sky.Root.Add("Cannon", bubbles, canon).Add("Drops", canon._drops);
        bubbles.EmitAt((0.1f, 0, 0), 1);
        bubbles.EmitAt(Vector3.Zero, 1);
        bubbles.EmitAt((4, 0, 0), 1);
        foreach (var left in (int[])[2, 1, 1])
        {
            _child.Tap((960, 540));
            _sky.Play(0.1f);
            Assert.Equal(left, bubbles.Count);
        }
    }
}
