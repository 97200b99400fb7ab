using Playhouse.Games.Dressing;

namespace Playhouse.Tests.Games.Dressing;

public sealed class PhotoTests : DressingStudioTests
{
    private static Texture? Photo => Scenes.Find<ScreenShotTaker>()!._photoImage.Sprite?.Texture;

    [Fact]
    public void Each_photo_shows_the_hero_as_it_is_dressed_now()
    {
        EnterGame();
        foreach (var hat in (ClothName[])[ClothName.HatDino, ClothName.HatCrown, ClothName.Default, ClothName.HatDino])
        {
            Worn.hat = new Hat { name = hat };
            Photos.Take();
            Running.Play(0.1f);

            Assert.Equal(hat == ClothName.Default ? [] : [$"{hat}"], SeenBelow("Copy of Panda"));
            Assert.Null(Scenes.Find("Copy of Cat"));
            PlayUntil(() => Photos.IsShown);
            Assert.Null(Scenes.Find("Copy of Panda"));
            Photos.Close();
        }
        AssertNothingFailed();
    }

    [Fact]
    public void Poses_come_with_their_props_and_backgrounds_take_turns()
    {
        EnterGame();
        var seen = new List<string>();
        for (var photo = 0; photo < 4; photo++)
        {
            Photos.Take();
            PlayUntil(() => Photos.IsShown);
            seen.Add(string.Join(' ', SeenBelow("Studio")));
            Photos.Close();
        }
        Assert.Equal(["Castle Lollipop", "Flag Moon", "Beach Lollipop", "Castle Flag"], seen);
    }

    [Fact]
    public void Of_twenty_photos_in_a_row_one_stays_and_none_when_it_is_put_away()
    {
        EnterGame();
        var photos = new List<Texture>();
        for (var photo = 0; photo < 20; photo++)
        {
            Photos.Take();
            Photos.Take();
            Running.Play(0.6f);
            photos.Add(Photo!);
        }
        Assert.Equal(20, photos.Distinct().Count());
        Assert.Equal([Photo], photos.Where(photo => !photo.IsGone));

        Photos.Close();
        Assert.True(photos[^1].IsGone);
    }

    [Fact]
    public void A_photo_that_is_put_away_leaves_in_its_own_time()
    {
        EnterGame();
        Photos._leavingDuration = 0.3f;
        Photos.PutAway();
        Photos.Take();
        PlayUntil(() => Photos.IsShown);

        Photos.PutAway();
        Running.Play(0.2f);
        Photos.PutAway();
        Assert.True(Photos.IsShown);
        Running.Play(0.15f);
        Assert.False(Photos.IsShown);

        Photos.Take();
        PlayUntil(() => Photos.IsShown);
    }

    [Fact]
    public void A_photo_that_is_being_taken_ends_with_its_room()
    {
        EnterGame();
        GoTo(SceneName.Dressing);
        Photos.Take();
        Running.Play(0.1f);

        GoTo(SceneName.Menu);
        Running.Play(1);

        Assert.False(Photos.IsShown);
        Assert.Null(Photo);
        Assert.Null(Scenes.Find("Copy of Panda"));
    }

    private static string[] SeenBelow(string owner) =>
        [.. Scenes.Find(owner)!.Transform.Children.Select(child => child.SceneObject).Where(IsPart).Select(child => child.Name).Order()];

    private static bool IsPart(SceneObject thing) => thing.Active && thing.Name != "Photo camera";
}
