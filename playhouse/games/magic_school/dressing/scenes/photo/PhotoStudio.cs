/*
 * Sets up a hidden studio with a camera, three backgrounds, and a model that holds a copy of each
 * hero and the things they pose with. AddTo builds these first, then puts them on the photo's
 * layer, and last wires them into a PhotoSession. The session changes the background and the pose,
 * and ScreenShotTaker joins the camera to the picture in the frame. After a pose is taken,
 * PhotoFraming fits the camera to the model.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>Where the heroes' copies pose before painted scenery. Nobody but the photo's camera sees it.</summary>
internal static class PhotoStudio
{
    /// <summary>All that only the photo's camera sees.</summary>
    public const string Layer = "Photo";

    private const float PoseDuration = 0.6f;

    /// <summary>The scale at which the backgrounds fill the picture of a hero in its highest hat.</summary>
    private const float SceneryScale = PhotoFraming.Farthest * 2 / 7.8f;

    /// <summary>
    /// One is shown at a time, through PullObjectsChanger; each name is both the drawing and the
    /// name of its object.
    /// </summary>
    private static readonly string[] _backgrounds = ["photo-clouds", "photo-stage", "photo-beach"];

    /// <summary>
    /// In the order of <see cref="PhotoPoseAnimations.Bodies"/>. What is held lies behind the hero, with its end in the hero's paw.
    /// </summary>
    private static readonly (string Drawing, Vector2 At, int Order)[] _props =
    [
        ("photo-stars", (0, 0), -1),
        ("photo-flag", (1.64f, 1.4f), -1),
        ("photo-balloon-dog", (1.52f, -1.1f), 1),
        ("photo-flower", (2.32f, -0.66f), -1),
    ];

    public static PhotoSession AddTo(SceneObject root)
    {
        // Backgrounds stand beside the model and not in it, so that the framing, which is given
        // the model, doesn't measure them.
        var studio = root.Add("Studio");
        var camera = studio.Add("Photo camera", at: (0, 0, -10)).Add(new Camera { Enabled = false, Layers = ObjectLayers.Mask(Layer) });
        var model = studio.Add("Model");
        SceneObject[] backgrounds = [.. _backgrounds.Select(drawing => AddBackground(studio, drawing))];
        SceneObject[] props = [.. _props.Select(prop => AddPicture(model, prop.Drawing, prop.At, prop.Order))];
        ScreenShotDressingHero[] copies = [.. DressingScene.Heroes.Select(hero => AddCopy(model, hero))];
        // This has to come after the scenery, props and copies are added, since it reaches what is
        // below the studio at this moment. The camera sees this layer only, so a later addition
        // would be missing from the photo.
        studio.SetLayerBelow(ObjectLayers.Find(Layer));

        var poses = studio.Add(new UniqueValueRandomizer());
        // One number chooses both the pose and its prop, so _props needs exactly one entry for
        // each pose.
        poses.SetMax(_props.Length);
        var frame = PhotoFrame.AddTo(root);
        var photos = studio.Add(new PhotoSession
        {
            _copies = copies,
            _backgrounds = studio.Add(new PullObjectsChanger { _pullObjects = backgrounds }),
            _poses = studio.Add(new ScreenShotEmotionAnimationSetter
            {
                _bodyEmotionRandomizer = poses,
                _objectEnabler = studio.Add(new ScreenShotEmotionObjectEnabler
                {
                    _objectContainers = [.. props.Select((prop, pose) => new ScreenShotEmotionObjectContainer(pose, prop))],
                }),
                _animators = [.. copies.Select(copy => copy.SceneObject.GetBelow<Animator>(Search.All)!)],
            }),
            _taker = studio.Add(new ScreenShotTaker { _camera = camera, _photoImage = frame.Picture }),
            _frame = frame.Hanging,
            _poseDuration = PoseDuration,
            _leavingDuration = PhotoFrame.LeavingDuration,
        });
        // The camera can be fitted only once the pose stands, because pose and prop change the
        // size of the model.
        photos._posed.Add(() => PhotoFraming.Frame(camera, model));
        frame.Follow(photos);
        return photos;
    }

    private static SceneObject AddBackground(SceneObject studio, string drawing)
    {
        // The middle lies Farthest above the floor, so a picture twice Farthest high has its lower
        // edge on the floor.
        var background = AddPicture(studio, drawing, (0, PhotoFraming.Floor + PhotoFraming.Farthest), SortingOrders.Backdrop);
        background.Transform.Scale = (SceneryScale, SceneryScale, 1);
        return background;
    }

    private static SceneObject AddPicture(SceneObject parent, string drawing, Vector2 at, int order)
    {
        var picture = parent.Add(drawing, at, new SpriteRenderer { Sprite = Content.Art(drawing), Order = order });
        // Starts hidden: the changer or the enabler shows it when its turn comes.
        picture.Active = false;
        return picture;
    }

    private static ScreenShotDressingHero AddCopy(SceneObject model, HeroName hero)
    {
        var friend = Friend.ForPhoto(hero, size: 1);
        var clothes = new FriendClothes(friend);
        var copy = new SceneObject($"Copy of {hero}", new SortingGroup(), friend.Body) { Active = false };
        model.Add(copy);
        return copy.Add(new ScreenShotDressingHero
        {
            _heroIdentifier = copy.Add(new HeroIdentifier { _heroName = hero }),
            _clothesContainer = clothes.Container,
            _costumeRendererContainer = clothes.Limbs,
            _defaultClothes = clothes.Own,
        });
    }
}
