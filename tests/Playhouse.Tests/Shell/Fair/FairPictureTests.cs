using Playhouse.Shell;
using Playhouse.Tests.Games;

namespace Playhouse.Tests.Shell.Fair;

public sealed class FairPictureTests : GameTests
{
    [Theory]
    [InlineData(3, true, true, "1 2 3 3 2 1 1 2")]
    [InlineData(3, true, false, "1 2 3 1 2 3 1 2")]
    [InlineData(3, false, true, "1 2 3 3 3")]
    [InlineData(1, true, true, "1 1 1")]
    public void Pictures_of_a_flip_book_follow_each_other(int last, bool loops, bool turnsBack, string shown)
    {
        Open("Room A");
        var drawings = Content.Load("magic_crystals").BoundTo(Scenes.Active.Root);
        PlayUntil(() => drawings.Done);
        var image = Scenes.Active.Root.Add("Picture").Add(new RawImage());
        var pages = Content.Series("magic_crystals/number-", 1, last).Select(page => page!.Source).ToList();
        var book = Scenes.Active.Root.Add(new ResourceImageAnimator
        {
            path = "magic_crystals/",
            imageName = "number-",
            fromIndex = 1,
            toIndex = last,
            image = image,
            animationSpeed = 0.2f,
            loop = loops,
            pinpong = turnsBack,
            playOnEnable = true,
        });
        Running.Play(0.1f);
        Assert.Equal(shown, string.Join(' ', shown.Split(' ').Select(_ => PageAfterAWhile())));
        book.Enabled = false;
        Assert.Null(image.Texture);

        int PageAfterAWhile()
        {
            var corner = new Rect(0, 0, image.Texture!.Width, image.Texture.Height).PointAt(image.Source.Min);
            Running.Play(0.2f);
            return pages.FindIndex(page => (page.Min - corner).Length < 0.5f) + 1;
        }
    }

    [Fact]
    public void Drawings_on_the_list_go_as_the_next_scene_begins_to_load()
    {
        Open("Room A");
        Scenes.Active.Root.Add(new AssetMaster());
        ContentLoad[] loads = [Content.Load("magic_crystals"), Content.Load("fair")];
        AssetMaster.HandleTextures.Add(loads[0]);
        AssetMaster.HandleSprites.Add(loads[1]);
        GlobalSceneManager.Instance.LoadScene(GlobalSceneManager.Menu);
        Assert.DoesNotContain(loads, static load => load.Valid);
        Assert.Equal((0, 0), (AssetMaster.HandleTextures.Count, AssetMaster.HandleSprites.Count));
    }
}
