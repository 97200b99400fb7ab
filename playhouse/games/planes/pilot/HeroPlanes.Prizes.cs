namespace Playhouse.Games.Planes;

// What he gets after a landing.
public sealed partial class HeroPlanes
{
    /// <summary>Where the free sticker appears.</summary>
    internal Transform _stickerPoint = null!;

    private const float BetweenStars = 0.1f;

    private static readonly NameId _isWalking = "IsWalking";
    private static readonly NameId _stayFront = "StayFront";

    private FinishStars[] _finishStars = [];
    private FinishSticker? _finishSticker;

    /// <summary>The sticker that the child may take now, or null.</summary>
    internal Component? OfferedSticker => _finishSticker is { IsOffered: true } sticker ? sticker : null;

    public Transform StickerPoint => _stickerPoint;

    /// <summary>Lets the stars appear, one after the other.</summary>
    public void ShowFinishStars()
    {
        foreach (var (i, star) in _finishStars.Index())
            star.ShowStar(BetweenStars * (i + 1));
    }

    public void HideFinishStars()
    {
        foreach (var star in _finishStars)
            star.HideStar();
    }

    /// <summary>Gives him a sticker. Call it only when one is due.</summary>
    public void ShowSticker() => _finishSticker?.ShowSticker();

    public void StopShowSticker() => _finishSticker?.StopCoroutines();

    /// <summary>Puts him back into his seat, as before the flight.</summary>
    public void TakeSeat()
    {
        ResetTransform();
        SetHeroSortingOrder();
        SwitchOutside(false);
        heroAnimator.Set(_isWalking, false);
        heroAnimator.Set(_stayFront, false);
        SetSad(false);
        StopShowSticker();
        _finishSticker?.DisableSticker();
        foreach (var star in _finishStars)
            star.DisableStar();
    }

    /// <summary>Takes him out of the plane, beside which he stands from now on.</summary>
    /// <param name="side">To which he looks: 1 for the right.</param>
    public void LeaveSeat(int side)
    {
        Transform.SetParent(null);
        Transform.Rotation = Quaternion.Identity;
        ResetScale();
        Transform.Scale = Vector3.Scale(Transform.Scale, (side, 1, 1));
        SwitchOutside(true);
    }

    private void SwitchOutside(bool isOn)
    {
        foreach (var thing in _outside)
            thing.Active = isOn;
    }

    private void FindPrizes()
    {
        _finishStars = [.. SceneObject.GetAllBelow<FinishStars>(Search.All)];
        _finishSticker = SceneObject.GetBelow<FinishSticker>(Search.All);
    }
}
