using Playhouse.Games.Garage;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Games.Garage;

public sealed class StickerPlatformTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(0, "own own own")]
    [InlineData(2, "cup star own cup")]
    [InlineData(int.MaxValue, "wings cup star own wings")]
    [InlineData(-1, "own own")]
    public void Earned_stickers_come_first_and_the_latest_before_all(int earned, string brought)
    {
        UserPreferences.Instance.EarnedStickersAmout = earned;
        var platform = new StickerPlatform
        {
            _isFree = true,
            stickerTemplates = [Sticker("own")],
            _extendedStickerTemplates = [Sticker("star"), Sticker("cup"), Sticker("wings")],
        };
        _host.Root.Add("Platform", platform);

        foreach (var name in brought.Split(' '))
        {
            _host.Play(0.7f);
            var sticker = platform.Transform.Children.Single().Get<DragableSticker>()!;
            Assert.Equal(name, sticker.key);
            Assert.True(sticker.Get<Collider>()!.Enabled);
            sticker.SceneObject.DestroyNow();
            platform.CreateNextSticker();
        }
        _host.Play(0.7f);
        Assert.Equal(0, platform.Transform.Position.Y, 0.001f);
    }

    [Fact]
    public void A_platform_without_stickers_stays_empty()
    {
        var platform = _host.Root.Add("Platform", new StickerPlatform());
        _host.Play(1);
        Assert.Empty(platform.Transform.Children);
        Assert.Empty(_host.Errors);
    }

    [Fact]
    public void Platforms_that_come_together_are_no_louder_than_one()
    {
        const float level = 0.25f;
        var loudest = 0f;
        _host.Host.Mixer.Listener = samples => loudest = Math.Max(loudest, samples.ToArray().Max());
        var landing = new float[480];
        landing.AsSpan().Fill(level);
        var clip = SoundClip.FromSamples("landing", landing);
        _host.Root.Add("Sounds", new SoundsPlayer());
        var platforms = Enumerable.Range(0, 3).Select(_ => new StickerPlatform { stickerTemplates = [Sticker("own")] }).ToArray();
        foreach (var platform in platforms)
            _host.Root.Add("Platform", platform, new Sound { clip = clip });

        _host.Play(0.7f);
        Assert.Equal(level, loudest, 0.01f);
        loudest = 0;
        platforms[2].CreateNextSticker();
        _host.Play(0.7f);
        Assert.Equal(level, loudest, 0.01f);
    }

    private static Template Sticker(string key) =>
        new(key, () => new SceneObject(key, new BoxCollider(), new DragableSticker { key = key }));
}
