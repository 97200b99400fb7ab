/*
 * Builds the whole panel: a movement that shows and hides it, a handle to touch, the strip with
 * one item for each element, and the picture of the element being carried. Make creates the parts
 * in order of need and then closes the circle between movement and drag manager, which refer to
 * each other. One array of elements goes through it all: MakeStrip fills in their references to
 * scene objects, while MakeCarried reads only their names and pictures.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The strip of elements that the child has earned, along the picture's lower edge.</summary>
internal static class PanelTemplate
{
    /// <summary>Over everything that stands in the hall.</summary>
    private const int Order = 150;

    /// <summary>
    /// Used for the strip's collider and for its board, so the area that takes touches stays as
    /// large as the drawing.
    /// </summary>
    private static readonly Vector2 _size = (23, 2.9f);

    public static SceneObject Make()
    {
        // The handle comes first, because the movement needs it and its arrow, and the strip needs
        // its transform and the news mark.
        var handle = MakeHandle(out var arrow, out var news);
        var elements = PanelElements.Make();
        var movement = new ScrollPanelMovement
        {
            _handle = handle,
            _handleArrow = arrow,
            _showHideDistanceY = 2.9f,
            _startPositionYOrthographic = -4.6f,
            _startPositionYPerspective = -4.6f,
        };
        // The manager inside the strip takes the movement when it is created, so the movement can
        // only get its manager afterwards. The handle's reaction comes last, since it is bound to
        // the manager that has just been stored.
        var strip = MakeStrip(movement, elements, handle.Transform, news);
        movement._strip = strip.Get<ScrollMenuDragManager>()!;
        handle.Get<TouchReaction>()!._reaction = movement._strip.MoveScrollPanel;
        movement.ScrollMenuOpen.Add(() => HallSounds.Play("panel-open"));
        movement.ScrollMenuClose.Add(() => HallSounds.Play("panel-close"));

        // As far from the camera as the world is.
        var panel = new SceneObject("Panel", movement, handle, strip, MakeCarried(elements));
        panel.Transform.LocalPosition = (0, 0, 10);
        return panel;
    }

    private static SceneObject MakeHandle(out Transform arrow, out SceneObject news)
    {
        var handle = Content.Figure("panel-handle");
        handle.Name = "Handle";
        handle.Transform.LocalPosition = (0, 2.1f);
        handle.Add(new SortingGroup { Order = Order });
        handle.Add(new TouchReaction { _sound = Content.Sound("tap"), _movement = Movements.Squash });
        // It is drawn for the closed panel.
        arrow = handle.Get<Figure>()!.Part("arrow").Transform;
        arrow.Scale = (1, -1, 1);
        news = handle.Add("News", at: (0.75f, 0.6f),
            new SpriteRenderer { Sprite = Content.Art("panel-new") },
            new ClipPlayer { First = Movements.Pulse });
        // The mark starts hidden. ElementCounts receives this same object as its exclamation mark,
        // though it hangs on the handle and not on the strip.
        news.Active = false;
        return handle;
    }

    private static SceneObject MakeStrip(ScrollPanelMovement movement, BaseElement[] elements, Transform handle, SceneObject news)
    {
        // The digit pictures stand at the index of their own value, digit-0 at 0 up to digit-9 at
        // 9, so their order must not change.
        var manager = new ScrollMenuDragManager
        {
            scrollElements = elements,
            numbers = [.. Enumerable.Range(0, 10).Select(digit => Content.Art($"digit-{digit}"))],
            _movement = movement,
        };
        manager.ElementClick.Add(() => HallSounds.Play("element-take"));
        manager.ElementDragStart.Add(() => HallSounds.Play("element-take"));
        var feedback = new SlotTouchFeedback();
        feedback._touched.Add(() => Content.Sound("tap").PlayOnce(0.5f));
        feedback._refused.Add(() => HallSounds.Play("element-empty"));

        var counts = new ElementCounts { _exclamationMark = news };
        counts._earned.Add(() => HallSounds.Play("element-new"));

        var strip = new SceneObject("Strip",
            new SortingGroup { Order = Order },
            new BoxCollider { Size = _size },
            manager,
            new StripDrag(),
            feedback,
            counts);
        strip.Add("Board", new SpriteRenderer { Sprite = Content.Art("panel-strip"), Mode = SpriteMode.Sliced, Size = _size });
        // The middle is added to the strip while this initializer runs, so it becomes a child
        // before the items do.
        strip.Add(new ScrollCentering
        {
            _scrollManager = manager,
            _scrollMenuHandle = handle,
            _centeralTransform = strip.Add("Middle", new CenterPosition()).Transform,
            elementsToScroll = [.. manager.scrollElements],
        });
        // Items are added in the order of the array, so PanelElements.Make decides the sequence
        // along the strip.
        foreach (var element in elements)
            strip.Add(MakeItem(element));
        return strip;
    }

    /// <summary>
    /// Builds the objects for one element and stores the parts in the element's own fields, which
    /// are unset until this has run.
    /// </summary>
    private static SceneObject MakeItem(BaseElement element)
    {
        var place = new SceneObject("Place", new SpriteRenderer { Sprite = Content.Art("panel-circle") });
        var picture = place.Add("Picture", new SpriteRenderer { Sprite = Picture(element) });
        // A potion's picture is only its fill. The bottle hangs below the picture, so it moves and
        // scales with it.
        if (element is PotionsElement)
            picture.Add("Bottle", new SpriteRenderer { Sprite = Content.Art("potion-bottle") });
        // The two transforms differ: this one carries the picture alone, while _place also holds
        // the circle, the grey cover, the count and the sparkles, which stay put when only the
        // picture moves.
        element.elementTransform = picture.Transform;
        element._place = place.Transform;
        element._greyoutSprite = place.Add("None", new SpriteRenderer { Sprite = Content.Art("panel-greyout") });
        element._innerCircle = place.Add("Count", at: (0.85f, -0.8f), new SpriteRenderer { Sprite = Content.Art("panel-count") });
        // The renderer starts without a sprite, so no digit shows until one is set.
        element._number = element._innerCircle.Add("Number", new SpriteRenderer()).Get<SpriteRenderer>()!;
        element.particles = place.Add("Sparkles", MakeSparkles()).Get<ParticleEmitter>()!;
        return new SceneObject(element.GetUniqueName(), element, place);
    }

    /// <summary>
    /// The strip and the carried element both take their drawing from here, so an element looks the
    /// same in the hand as in the panel.
    /// </summary>
    private static Sprite Picture(BaseElement element) => Content.Art(FileNames.Of(element.GetUniqueName()));

    /// <summary>
    /// Nothing plays when the item appears; the emitter has to be started. Each sparkle grows until
    /// 0.4 of its life and then shrinks to nothing: one that lives 1 second is largest after 0.4
    /// seconds.
    /// </summary>
    private static ParticleEmitter MakeSparkles() => new()
    {
        Sprites = [Content.Art("twinkle"), Content.Art("little-star")],
        PlayOnEnable = false,
        InWorld = false,
        Shape = new RoundShape { Size = (2.5f, 2.5f), IsHollow = true },
        Rate = 6,
        Life = (0.7f, 1.2f),
        Size = (0.6f, 1.1f),
        Spin = (-60, 60),
        StartColor = (Bursts.Gold, Color.White),
        SizeOverLife = Curve.Through((0, 0), (0.4f, 1), (1, 0)),
    };

    /// <summary>
    /// Makes two hidden looks, a plain picture and a potion whose fill lies under its own bottle.
    /// CarriedElement holds the renderer of each, and the maker gets one entry for each element,
    /// with its unique name serving as key and as animation trigger.
    /// </summary>
    private static SceneObject MakeCarried(BaseElement[] elements)
    {
        var (picture, fill) = (new SpriteRenderer(), new SpriteRenderer());
        var potion = new SceneObject("Potion", new SceneObject("Fill", fill)) { Active = false };
        potion.Add("Bottle", new SpriteRenderer { Sprite = Content.Art("potion-bottle") });
        var maker = new SelectedElementMaker
        {
            soundGroup = SchoolSounds.Hero,
            _elementMoveBackSpeed = 25,
            scrollPanelelements =
            [
                .. elements.Select(element => new ScrollPanelelements(
                    element.GetUniqueName(), AnimationTrigger: element.GetUniqueName(), Picture(element))),
            ],
        };
        maker.ElementMoveBack.Add(() => HallSounds.Play("element-back"));
        return new SceneObject("Carried",
            new SortingGroup { Order = SortingOrders.Carried },
            new CarriedElement { _selectedElementSprite = picture, _selllectedElementFill = fill },
            maker,
            new SceneObject("Picture", picture) { Active = false },
            potion);
    }
}
