using Playhouse.Gameplay;
using Player = Playhouse.Books.Player;

namespace Playhouse.Shell;

/// <summary>New stickers on a tray, which comes up over the text of the page until the child has taken one.</summary>
public sealed class NewStickersContainer : Component
{
    /// <summary>How many different stickers there are.</summary>
    internal int _stikcerSourcesCount;

    internal int _maxStickersForChoosing = 3;

    /// <summary>The distance of two stickers.</summary>
    internal float _stickersPading;

    /// <summary>The parent of the stickers on the tray.</summary>
    internal SceneObject _row = null!;

    internal StickersDropArea _board = null!;

    /// <summary>The stickers that wait to be chosen.</summary>
    internal readonly List<StickerObject> _stickerObjectsList = [];

    private const float SlideSeconds = 0.4f;

    /// <summary>Seconds between two stickers that pop in, as in the sound that goes with it.</summary>
    private const float SecondsBetween = 0.16f;

    /// <summary>Seconds from one invitation to the next.</summary>
    private const float InvitationSeconds = 2.5f;

    /// <summary>The stickers on offer until the child takes one, though the page may be turned before. Empty afterwards.</summary>
    private string[] _offer = [];

    private float _shownY;
    private float _hiddenY;

    public bool IsOffering => _stickerObjectsList.Count > 0;

    protected override void OnWake() => SetLayout();

    public void GenerateRandomStickers(int renderOrder)
    {
        HideStickers();
        if (_offer.Length == 0)
            _offer = ChooseOffer();
        foreach (var (i, number) in _offer.Index())
        {
            var sticker = StickerWall.Find(number)!.Make(_row).Get<StickerObject>()!;
            sticker.Transform.LocalPosition = ((i - (_maxStickersForChoosing - 1) / 2f) * _stickersPading, 0, 0);
            sticker.Initialize(renderOrder, StickerState.OnChoosingContainer, number);
            sticker.PopIn(i * SecondsBetween);
            _stickerObjectsList.Add(sticker);
        }
        Player.instance?.PlayEffect(Content.Sound("stickers/sticker-offer"));
        Slide(_shownY).Ease(Ease.OutBack, amount: 0.7f);
        StartCoroutine(InviteNowAndThen());
    }

    /// <summary>Lets the stickers on the tray hop one after the other.</summary>
    public void Invite()
    {
        foreach (var (i, sticker) in _stickerObjectsList.Index())
            sticker.Hop(i * SecondsBetween);
    }

    public void HideStickers()
    {
        StopCoroutines();
        foreach (var sticker in _stickerObjectsList)
            sticker.Vanish();
        _stickerObjectsList.Clear();
        Slide(_hiddenY).Ease(Ease.InQuad);
    }

    /// <summary>The child has taken it. It stays on the screen.</summary>
    public void RemoveStickerFromList(StickerObject sticker)
    {
        _stickerObjectsList.Remove(sticker);
        _offer = [];
    }

    /// <summary>Picks the stickers to offer. Those that the board has already come last.</summary>
    private string[] ChooseOffer()
    {
        string[] all = [.. Enumerable.Range(1, _stikcerSourcesCount).Select(static number => $"{number}")];
        return [.. RandomExt.RandomizeOrder(all).OrderBy(_board.Has).Take(_maxStickersForChoosing)];
    }

    /// <summary>Notes both places of the tray, and puts it below the page until it is needed.</summary>
    private void SetLayout()
    {
        _shownY = Transform.LocalPosition.Y;
        _hiddenY = _shownY - 2 * Get<SpriteRenderer>()!.Size.Y;
        Transform.LocalPosition = Transform.LocalPosition.WithY(_hiddenY);
    }

    private Tween Slide(float y)
    {
        Tweens.Kill(Transform);
        return Transform.MoveLocalYTo(y, SlideSeconds);
    }

    private IEnumerator<Wait> InviteNowAndThen()
    {
        while (true)
        {
            yield return Wait.Seconds(InvitationSeconds);
            if (Touches.AreAtRest)
                Invite();
        }
    }
}
