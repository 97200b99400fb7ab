/*
 * Asks each filter whether it permits something, before and after what it depends on has changed:
 * time, chance, the camera, a switch or a text. The host supplies the clock and the scene.
 */
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class FilterTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_restriction_in_time_counts_from_its_last_permission()
    {
        var filter = new ByTimeRestriction();
        var permitted = new List<float>();
        // The wait also runs from the start, so 0.4 is refused. 1.3 comes 0.3 after the permission
        // at 1, 1.6 comes 0.6 after it, and 1.7 is counted from 1.6.
        foreach (var time in (float[])[0.4f, 1, 1.3f, 1.6f, 1.7f])
        {
            // Plays up to an absolute time, so the times have to rise.
            _host.Play(time - Clock.Time);
            if (filter.IsPermitted())
                permitted.Add(time);
        }
        Assert.Equal([1, 1.6f], permitted);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 0)]
    [InlineData(50, 49)]
    [InlineData(101, 100)]
    public void Chance_permits_one_in_a_hundred_less_than_its_number(int chance, int percent)
    {
        var filter = new RandomFilter();
        filter.SetChance(chance);
        var permitted = Enumerable.Range(0, 100_000).Count(_ => filter.IsPermitted());
        // Of 100,000 tries, a thousandth is the percentage. Near one half the spread is about
        // 0.16, so a margin of 0.6 rarely fails by chance.
        Assert.InRange(permitted / 1000f, percent - 0.6f, percent + 0.6f);
    }

    [Theory]
    [InlineData(10.1f, 0, true)]
    [InlineData(10.7f, 0, false)]
    [InlineData(-10.1f, 6.3f, true)]
    [InlineData(0, -6.5f, false)]
    public void What_is_near_the_picture_counts_as_in_it_also_when_the_camera_has_moved(float x, float y, bool isPermitted)
    {
        var camera = _host.Root.Add("Camera", new Camera());
        var filter = new OutOfCameraBoundsFilter();
        _host.Root.Add("bee", filter).Transform.Position = (x, y);
        Assert.Equal(isPermitted, filter.IsPermitted());
        camera.Transform.Position = (30, 0);
        // The camera alone has moved, so even what was in the picture is now far outside; moving
        // the bee equally far restores the first answer.
        Assert.False(filter.IsPermitted());
        filter.Transform.Position += (30, 0);
        Assert.Equal(isPermitted, filter.IsPermitted());
    }

    [Fact]
    public void Switches_permit_what_they_were_told()
    {
        var (open, shut, many) = (new DefaultFilter(), new ToggledFilter(), new MultitouchCheker { _permitForMultitouch = true });
        Assert.Equal((true, false, true), (open.IsPermitted(), shut.IsPermitted(), many.IsPermitted()));
        open.SetState(false);
        shut.SetCondition(true);
        // This switch is global, and it overrules the filter's own permission.
        Touches.MultiTouch = false;
        Assert.Equal((false, true, false), (open.IsPermitted(), shut.IsPermitted(), many.IsPermitted()));
    }

    [Fact]
    public void A_text_is_permitted_when_it_is_the_same_letter_for_letter()
    {
        var filter = new StringEqualFilter();
        // Before either text is set the two count as equal.
        Assert.True(filter.IsPermitted());
        filter._conditionText = "Pig";
        Assert.False(filter.IsPermitted());
        filter.SetTargetText("pig");
        Assert.False(filter.IsPermitted());
        filter.SetTargetText("Pig");
        Assert.True(filter.IsPermitted());
    }
}
