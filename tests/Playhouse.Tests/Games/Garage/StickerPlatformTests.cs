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

    private static Template Sticker(string key) =>
        new(key, () => new SceneObject(key, new BoxCollider(), new DragableSticker { key = key }));
}
