using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Tests.Games;

public sealed class WayOutTests : GameTests
{
    /// <summary>Unlike all music it swings to one side only, so that it is found in any mix.</summary>
    private const float Level = 0.5f;

    private float _level;

    [Theory]
    [InlineData("Cooking")]
    [InlineData("ColoringMenu")]
    [InlineData("ColoringByCodePicture")]
    [InlineData("Crystals")]
    [InlineData("DressingGame")]
    [InlineData("DressingRoom")]
    public void The_corner_button_and_the_back_key_click_alike(string scene)
    {
        Action[] ways = [() => Running.Tap(Director.Corner.Button), Running.Back];
        var clicks = ways.Select(way =>
        {
            Open(scene);
            Running.Play(2);
            UIController.Instance!.clickSound = SoundClip.FromSamples("click", [.. Enumerable.Repeat(Level, Mixer.Rate / 10)]);
            Running.Host.Host.Mixer.Listener = mix => _level = MathF.Max(_level, mix.ToArray().Average());
            _level = 0;
            way();
            Running.Play(0.1f);
            return MathF.Round(_level / Level);
        });

        Assert.Equal([1, 1], clicks);
    }
}
