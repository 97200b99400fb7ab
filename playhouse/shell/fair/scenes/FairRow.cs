using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>The endless row of rides.</summary>
internal static class FairRow
{
    /// <summary>Two rides wide, in pixels of its canvas.</summary>
    private static readonly Vector2 _view = (2400, 1500);

    /// <summary>The area that feels fingers: more than the camera sees.</summary>
    private static readonly Vector2 _screen = (2800, 1600);

    /// <summary>How quickly the row slows down: a swipe leads to the next ride, and soon rests there.</summary>
    private const float Deceleration = 0.012f;

    /// <summary>The height of the ground in the world.</summary>
    private const float Ground = -5.9f;
    private const float Rise = 0.3f;

    /// <summary>A ride plays a melody of its own, as softly as the fair's.</summary>
    private const float RideVolume = 0.4f;

    /// <summary>The size of a ride's collider, which feels fingers and tells whether the ride is in the middle.</summary>
    private static readonly Vector2 _body = (7, 7.4f);

    // Whatever is part of a ride or goes round it lies between them, for fingers too.
    private const int Fingers = -1000;
    private const int PlayButtons = 1000;

    public static MainMenuController AddTo(SceneObject root, params ReadOnlySpan<(Attraction Attraction, Ride Ride)> rides)
    {
        root.Add("Focus", new BoxCollider { Size = (1, 15), IsTrigger = true }).Tag = AttractionAnimator.FocusTag;
        var canvas = root.Add("Rides", new Canvas { IsInWorld = true });
        var content = new LayoutRect { LowerAnchor = (0, 0), UpperAnchor = (1, 1), Pivot = (0, 0.5f), ExtraSize = Vector2.Zero };
        // The ride in the middle stands at the view's left edge.
        var view = canvas.Add("View", new LayoutRect { Pivot = (0, 0.5f), Size = _view }, new PointerArea { Order = Fingers });
        var screen = new LayoutRect { LowerAnchor = (0, 0.5f), UpperAnchor = (0, 0.5f), Size = _screen };
        view.Add("Fingers", screen, new PointerArea { Order = Fingers });
        var row = view.Add("Row", content);
        var scroll = view.Add(new CustomScrollRect { Content = content, Clips = false, Vertical = false, Deceleration = Deceleration });
        view.Add(new UiScrollBase { _initByUser = true });
        view.Add(new UiInfiniteScroll());
        view.Add(new ScrollStopHandler());
        var snap = view.Add(new CustomInfinityScrollSnap());

        var controller = new MainMenuController
        {
            menuItems = new Attraction[rides.Length],
            menuItemsPparent = row,
            menuScroll = snap,
            scrollRect = scroll,
            blocker = AddBlocker(root),
            railwayVariant1 = FairRails.Oval,
            railwaysVariant2 = FairRails.Hilly,
        };
        foreach (var (i, (attraction, ride)) in rides.ToArray().Index())
        {
            attraction.index = i;
            controller.menuItems[i] = attraction;
            PutUp(canvas, attraction, ride, snap);
        }
        root.Add("Controller", controller);
        return controller;
    }

    private static void PutUp(SceneObject canvas, Attraction attraction, Ride ride, CustomInfinityScrollSnap row)
    {
        var place = canvas.Add(ride.Body.Name, new LayoutRect
        {
            AnchoredPosition = MainMenuController.RailsPlace(attraction.index) * Screen.PixelsPerUnit,
            Scale = (Screen.PixelsPerUnit, Screen.PixelsPerUnit, 1),
        });
        place.Add(attraction);
        place.Add(new BoxCollider { Size = _body, Offset = (0, _body.Y / 2), IsTrigger = true });
        place.Add(new RideEdgeFilter());
        place.Add(new AttractionScaleContoller { attraction = attraction, normalize = true, _minY = Ground, deltaY = Rise });
        place.Add(ride.Body);
        foreach (var (part, _) in ride.Parts)
            part.Enabled = false;
        var sound = place.Add(new SoundSource { Clip = ride.Sound, Loops = true, Volume = RideVolume, Group = Music.Group });
        place.Add(new AttractionAnimator
        {
            attraction = attraction,
            animations = [.. ride.Parts.Select(static part => part.Part)],
            animationTime = [.. ride.Parts.Select(static part => part.Delay)],
            animationDuration = ride.Seconds,
            _started = new SceneEvent(sound.Play),
            _stopped = new SceneEvent(sound.Stop),
        });
        var picture = new SpriteRenderer { Sprite = Content.Art("ride-play"), Order = PlayButtons };
        var button = place.Add("Play", at: ride.PlayButton, picture, new CircleCollider { IsTrigger = true });
        button.Transform.Scale = (ride.PlayButtonScale, ride.PlayButtonScale, 1);
        place.Add(new AttractionTapBehavior
        {
            attraction = attraction,
            playButton = picture,
            defaultStateSprite = Content.Art("ride-play"),
            clickedStateSprite = Content.Art("ride-play-pressed"),
        });
        place.Add(new AdditiveUI());
        place.Add(new RideEntrance { _attraction = attraction, _row = row });
    }

    /// <summary>Over the whole fair, and below the buttons in its corners.</summary>
    private static SceneObject AddBlocker(SceneObject root) =>
        root.Add("Blocker", new Canvas { Order = -1 }, LayoutRect.Fill(), new PointerArea());
}
