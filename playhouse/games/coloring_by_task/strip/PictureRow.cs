using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Builds the row of framed pictures, which hang on a line. The one that is tapped opens.</summary>
internal sealed class PictureRow
{
    /// <summary>Pixels from one picture to the next.</summary>
    public const float Distance = 700;

    /// <summary>Pixels beyond the first and the last picture.</summary>
    private const float Margin = 60;

    /// <summary>Height of the line above the middle of the screen, in pixels.</summary>
    private const float LineHeight = 250;

    /// <summary>Number of empty lines at both ends, which are seen when the row is pulled beyond its end.</summary>
    private const int SpareLines = 2;

    private static readonly Vector2 _opening = (544, 336);

    private readonly SceneObject _row = new("Row", new LayoutRect { UpperAnchor = (0.5f, 0.5f), Pivot = (0, 0.5f) });
    private readonly ColoringSoundsData _names;
    private readonly SoundPlayer _voice;

    private PictureRow(ColoringCollectionHolder pictures, SoundPlayer voice)
    {
        (_names, _voice) = (StudioVoice.NamesOf(pictures), voice);
        SelectCollection[] choices =
        [
            .. pictures.TaskDataCollections.SelectMany((collection, i) => Enumerable.Range(0, collection.TaskDatas.Count).Select(picture =>
                new SelectCollection { _coloringCollectionHolder = pictures, _selectedCollection = i, _selectedPaint = picture })),
        ];
        for (var i = -SpareLines; i < choices.Length + SpareLines; i++)
            AddLine(PlaceOf(i));
        foreach (var (i, choice) in choices.Index())
            AddPicture(PlaceOf(i), choice);
    }

    /// <param name="pictures">A collection's frame and a picture's icons have their names.</param>
    /// <param name="voice">Says the names.</param>
    public static SceneObject Make(ColoringCollectionHolder pictures, SoundPlayer voice) => new PictureRow(pictures, voice)._row;

    public static float LengthOf(int count) => Margin * 2 + Distance * count;

    /// <summary>Makes the row open next time with this picture in its middle.</summary>
    public static void Remember(string picture)
    {
        var pictures = PictureCollections.Pictures.ToList();
        var place = PlaceOf(pictures.IndexOf(picture)).AnchoredPosition.X - Screen.Width / 2f;
        PrefsKeyData.ScrollPosition.Save(Calc.Clamp01(place / (LengthOf(pictures.Count) - Screen.Width)));
    }

    /// <summary>Place on the line for a picture, counted from the left.</summary>
    public static LayoutRect PlaceOf(int index) => new()
    {
        LowerAnchor = (0, 0.5f),
        UpperAnchor = (0, 0.5f),
        AnchoredPosition = (Margin + Distance * (index + 0.5f), LineHeight),
    };

    private void AddLine(LayoutRect place)
    {
        _row.Add("Line", place, new Image { Sprite = Content.Art("strip-line"), TakesPointers = false });
        place.Size = (Distance, 120);
    }

    private void AddPicture(LayoutRect place, SelectCollection choice)
    {
        // It hangs by its upper edge, and swings about it.
        place.Pivot = (0.5f, 0.95f);
        var frame = _row.Add(choice.SelectedPaintName, place, choice,
            new SortingGroup(),
            new Image { Sprite = Content.Art($"frame-{choice.SelectedCollectionName}") },
            new FrameButton { Clicked = new SceneEvent(choice.DoAction, OpenStudio, CloseButtons) });
        AddSwing(frame);
        var index = frame.Add(new SelectedPaintIndexProvider { _selectCollection = choice });
        frame.Add(new PaintSoundPlayer { _indexProvider = index, _soundsData = _names, _soundPlayer = _voice });

        var picture = new Image { Order = -1, TakesPointers = false };
        var painted = new PrefsFilter();
        var name = new PaintingConditionPrefsSetter { _prefsFilter = painted, _selectCollection = choice };
        frame.Add("Picture", LayoutRect.At(Alignment.Center, size: _opening), picture, painted, name);
        frame.Add(new ColoringMenuItemVisualization
        {
            _spriteRenderer = picture,
            _prefsFilter = painted,
            _defaultSpriteReference = $"{ColoringByTaskGame.Pack}/{choice.SelectedPaintName}-icon",
            _coloredSpriteReference = $"{ColoringByTaskGame.Pack}/{choice.SelectedPaintName}-icon-colored",
        });
        frame.Add(new AwakeEventDispatcher())._awakened.Add(name.DoAction);
    }

    private static void OpenStudio() => ScreenTransition.instance!.LeadTo(Studio.Key);

    private static void CloseButtons() => Bus.GetChannel<MenuChannel>().GetSignal<MenuChannel.ToggleButtonCollider>().Dispatch(false);

    private static void AddSwing(SceneObject frame)
    {
        Tween? swing = null;
        frame.Add(new TouchReaction
        {
            _sound = Content.Sound("tap"),
            _reaction = () =>
            {
                // The next one begins from where it hangs.
                swing?.Finish();
                swing = frame.Transform.PunchTurn(2.5f, 0.8f, swings: 4);
            },
        });
    }
}
