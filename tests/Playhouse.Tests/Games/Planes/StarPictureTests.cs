using Playhouse.Gameplay;
using Playhouse.Games.Planes;

namespace Playhouse.Tests.Games.Planes;

/// <summary>The pictures that are made of stars on a real flight.</summary>
public sealed class StarPictureTests : EncounterTests
{
    [Fact]
    public void Once_its_last_star_is_caught_each_picture_is_seen_and_shows_what_it_can()
    {
        TakeOff("Jet", seed: 1);
        var seen = new HashSet<string>();
        while (seen.Count < 6)
        {
            var stars = Bring("meet-star-picture").SceneObject;
            Running.Play(0.1f);
            while (stars.GetBelow<IStarPicture>()?.MissingStar is { } star)
                star.Get<TouchReaction>()!._reaction!();
            Running.Play(1);

            var picture = Assert.Single(stars.GetAllBelow<Animator>(), static picture => picture.IsIn(StarPictures.Complete));
            Assert.Equal(1, picture.Get<Figure>()!.Alpha);
            Assert.True(seen.Add(picture.SceneObject.Name));
        }
    }
}
