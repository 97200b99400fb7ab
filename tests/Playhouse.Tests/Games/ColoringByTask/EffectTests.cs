/*
 * Checks three effects of the coloring game: the placing of balloons in rows, their delayed
 * popping, and changes to particle emitters. Placement is tested by ranges over many calls,
 * popping by running the host's clock, and the emitters by comparing their values before and after
 * a change.
 */
using Playhouse.Gameplay;
using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class EffectTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Balloons_stand_in_rows_of_four_at_most_each_right_of_the_one_before()
    {
        _host.Root.Add("Camera", new Camera());
        var rows = _host.Root.Add("Rows", at: (0, -7),
            new SequentialByScreenWidthPositionsConfigurator { _leftOffset = 1.6f, _rightOffset = -1.6f, _itemsOffset = 2 })
            .Get<SequentialByScreenWidthPositionsConfigurator>()!;
        rows.Init();
        // The huge start value makes the first x count as the start of a row, with a count of 0
        // because no row has ended yet.
        var (last, count, item) = (float.MaxValue, 0, _host.Root.Add("Balloon"));
        for (var i = 0; i < 200; i++)
        {
            rows.ConfigurePosition(item);
            var x = item.Transform.Position.X;
            Assert.Equal(-7, item.Transform.Position.Y);
            if (x > last)
            {
                // Neighbors in a row stand one to two item offsets apart, so 2 to 4 units.
                Assert.InRange(x - last, 1.999f, 4.001f);
                Assert.True(++count <= 4 && x < 8);
            }
            else
            {
                // A smaller x begins a new row, and the row just ended must have held at least two
                // balloons.
                Assert.True(count is 0 or >= 2);
                Assert.InRange(x, -8, -4);
                count = 1;
            }
            last = x;
        }
    }

    [Fact]
    public void A_balloon_pops_by_itself_once_and_not_when_it_was_switched_off()
    {
        var (balloon, pops) = (new BalloonExploder { _randomizer = new MinMaxValueRandomizer { _minValue = 2, _maxValue = 3 } }, 0);
        balloon._explosion.Add(() => pops++);
        var thing = _host.Root.Add("Balloon", balloon);
        balloon.DelayExplosion();
        _host.Play(1);
        // A second request while the first is pending must not add a second pop: none has come 2.9
        // s after the first request, and exactly one after 3.1 s.
        balloon.DelayExplosion();
        _host.Play(1.9f);
        Assert.Equal(0, pops);
        _host.Play(0.2f);
        Assert.Equal(1, pops);

        balloon.DelayExplosion();
        // Switching off drops the pending pop, and switching on again does not revive it, though 5
        // s exceed the longest delay of 3 s.
        thing.Active = false;
        thing.Active = true;
        _host.Play(5);
        Assert.Equal(1, pops);
    }

    [Fact]
    public void Emitters_change_their_rates_and_begin_one_after_another()
    {
        ParticleEmitter[] emitters = [new() { Rate = 1, RatePerUnit = 2 }, new() { Rate = 3, RatePerUnit = 4 }, new()];
        var change = new ParticleEmissionChanger { _emissionValue = 9 };
        var blinks = new BlinksParticleEmissionChanger { _emissionsValue = 8, _currentParticles = emitters };
        _host.Root.Add("Changers", change, blinks);
        change.CacheParticleSystem(emitters[1]);

        change.EnableEmissions();
        blinks.ChangeEmissions();
        // One changer sets the rate of its cached emitter to 9, the other sets the rate per unit
        // of all three to 8, so neither disturbs the other.
        Assert.Equal([(1, 8), (9, 8), (0, 8)], emitters.Select(emitter => (emitter.Rate, emitter.RatePerUnit)));
        change.DisableEmissions();
        blinks.ResetEmissions();
        // Both bring back the values from before the change, so the cached emitter returns to 3
        // and not to 0.
        Assert.Equal([(1, 2), (3, 4), (0, 0)], emitters.Select(emitter => (emitter.Rate, emitter.RatePerUnit)));

        var delays = new ParticleStartDelayChanger { _particleSystems = [.. emitters], _durationDelay = 0.5f };
        delays.SetDurationDelay();
        // The delay is the place in the list times 0.5 s.
        Assert.Equal([0, 0.5f, 1], emitters.Select(emitter => emitter.StartDelay));
    }
}
