using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

// In the garage he watches the stickers, and says what he thinks of them.
public sealed partial class Hero
{
    private const float HeadRadius = 2.9f;
    private const float EyesReturn = 0.5f;
    private const int WaysToLike = 4;

    private static readonly Vector2 _head = (-0.2f, -0.25f);
    private static readonly NameId _isInColoringParameter = "IsInColoring";
    private static readonly NameId _isFollowingParameter = "IsFollowingColoring";
    private static readonly NameId _likeParameter = "LikeColoring";
    private static readonly NameId _dontLikeParameter = "DontLikeColoring";
    private static readonly NameId _sneeze = "Sneeze";
    private static readonly NameId _cough = "Cough";
    private static readonly NameId _followingInside = "Follow_Inside";
    private static readonly NameId _followingEnter = "Follow_Enter";

    public void SetUpColoring()
    {
        RebindHeroAnimator();
        SetBoolAnimation(_isInColoringParameter, true);
        stalkingEyes?.Enabled = true;
        ResetActivity();
        headAnimation = SceneObject.Add(new HeroHeadAnimation());
        _headCollider = SceneObject.Add(new CircleCollider { Radius = HeadRadius, Offset = _head, IsTrigger = true });
    }

    public void ExitFromColoring()
    {
        RebindHeroAnimator();
        stalkingEyes?.ResetEyes();
        stalkingEyes?.Enabled = false;
        ResetActivity();
        headAnimation.Alive()?.DestroyComponent();
        _headCollider.Alive()?.DestroyComponent();
    }

    /// <summary>His eyes follow it.</summary>
    public void EnableStalking(Transform target)
    {
        stalkingEyes?.SetTarget(target);
        stalkingEyes?.EnableStalking();
        SetBoolAnimation(_isFollowingParameter, true);
    }

    public void DisableStalking()
    {
        stalkingEyes?.DisableStalking();
        stalkingEyes?.SetTarget(null);
        stalkingEyes?.ResetEyesPosition(EyesReturn);
        SetBoolAnimation(_isFollowingParameter, false);
    }

    /// <summary>Nine times in ten he likes what he has followed.</summary>
    public void PlayAnimOnPaste()
    {
        if (!heroAnimation.IsIn(_followingInside) && !heroAnimation.IsIn(_followingEnter))
            return;
        ResetColoringTriggerParameters();
        if (Chance.Range(1, 11) == 10)
        {
            heroAnimation.Set(_dontLikeParameter);
            return;
        }
        SetIntAnimation(_random, Chance.Range(0, WaysToLike));
        heroAnimation.Set(_likeParameter);
    }

    public void PlayOnPaintAnim()
    {
        if (!heroAnimation.IsIn(_cough) && !heroAnimation.IsIn(_sneeze))
            heroAnimation.Play(Chance.Half() ? _cough : _sneeze);
    }

    public void AnswerTap()
    {
        if (heroAnimation.Current.StateTag == "Idle")
            PlayAnimation("Hello");
    }

    public void ResetColoringTriggerParameters()
    {
        heroAnimation.Reset(_likeParameter);
        heroAnimation.Reset(_dontLikeParameter);
    }
}
