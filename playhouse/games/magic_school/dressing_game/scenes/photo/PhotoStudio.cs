/*
 * Sets up the photo's canvas, a camera that is switched off and a copy of each hero that can be
 * dressed, then hands them to one PhotoSession for the caller. The copies follow the order of
 * DressingScene.Heroes and the animators are taken from them in turn, so one index fits both
 * arrays.
 */
using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>Where the heroes' copies are photographed. Nobody but the photo's camera sees it.</summary>
internal static class PhotoStudio
{
    public static PhotoSession Add(SceneObject root)
    {
        var frame = root.Add("Photo", new Canvas { Order = RoomParts.CanvasOrder });
        var picture = frame.Add("Picture", LayoutRect.At(Alignment.Center, size: (900, 780)), new Image()).Get<Image>()!;
        // At x = 100 it lies far outside the main camera's view, which is centred on 0 with a size
        // of 6.
        var studio = root.Add("Studio", at: (100, 0));
        var camera = studio.Add("Photo camera", at: (0, 0, -10), new Camera { Enabled = false, Size = 4 }).Get<Camera>()!;
        var poses = studio.Add(new SequencedValueRandomizer());
        poses.SetMax(4);
        ScreenShotDressingHero[] copies = [.. DressingScene.Heroes.Select(hero => AddCopy(studio, hero))];
        return studio.Add(new PhotoSession
        {
            _copies = copies,
            _backgrounds = studio.Add(new PullObjectsChanger { _pullObjects = [studio.Add("Background")] }),
            _poses = studio.Add(new ScreenShotEmotionAnimationSetter
            {
                _bodyEmotionRandomizer = poses,
                _objectEnabler = studio.Add(new ScreenShotEmotionObjectEnabler()),
                _animators = [.. copies.Select(copy => copy.Get<Animator>()!)],
            }),
            _taker = studio.Add(new ScreenShotTaker { _camera = camera, _photoImage = picture }),
            _frame = frame,
        });
    }

    private static ScreenShotDressingHero AddCopy(SceneObject studio, HeroName hero)
    {
        var friend = Friend.ForPhoto(hero, size: 1);
        var clothes = new FriendClothes(friend);
        // The group wraps the whole body, so that a copy's pictures are sorted as one.
        studio.Add($"Copy of {hero}", new SortingGroup()).Add(friend.Body);
        // It goes on the body itself, because the animator is later looked up through the copy on
        // that same object.
        return friend.Body.Add(new ScreenShotDressingHero
        {
            _heroIdentifier = friend.Body.Add(new HeroIdentifier { _heroName = hero }),
            _clothesContainer = clothes.Container,
            _costumeRendererContainer = clothes.Limbs,
            _defaultClothes = clothes.Own,
        });
    }
}
