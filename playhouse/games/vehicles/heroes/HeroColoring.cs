/*
 * Drives a hero's animator, and his eyes if he has any that follow things, while his vehicle is
 * painted. Begin switches the mood on and adds what his head needs; End takes that away again.
 * Between them, sticker signals lead to Follow, Forget and AnswerPaste, but only after
 * ListenToStickers, which neither Begin nor End calls. Pair it with IgnoreStickers.
 */
using Playhouse.Games.Garage;

namespace Playhouse.Games.Vehicles;

/// <summary>A hero whose vehicle is painted: he watches what is carried, says what he thinks, and minds paint on his nose.</summary>
public sealed class HeroColoring(Component hero, Animator animator, NameId choice)
{
    private const float EyesReturn = 0.5f;
    private const int WaysToLike = 4;

    private static readonly NameId _isInColoring = "IsInColoring";
    private static readonly NameId _isFollowing = "IsFollowingColoring";
    private static readonly NameId _like = "LikeColoring";
    private static readonly NameId _dontLike = "DontLikeColoring";
    private static readonly NameId _sneeze = "Sneeze";
    private static readonly NameId _cough = "Cough";
    private static readonly NameId _followingInside = "Follow_Inside";
    private static readonly NameId _followingEnter = "Follow_Enter";

    /// <summary>Where paint tickles him.</summary>
    public Vector2 HeadPlace { get; init; } = (-0.2f, -0.25f);

    public float HeadRadius { get; init; } = 2.9f;

    /// <summary>
    /// Null for a hero without such eyes, so each use asks first.
    /// </summary>
    private readonly HeroStalkingEyes? _eyes = hero.Get<HeroStalkingEyes>();
    private HeroHeadAnimation? _head;
    private CircleCollider? _headCollider;

    public bool IsOn => animator.GetBool(_isInColoring);

    public void Begin()
    {
        animator.Reset();
        animator.Set(_isInColoring, true);
        _eyes?.Enabled = true;
        // Added only if missing, so a second Begin without an End doesn't double the head
        // animation or the collider.
        _head ??= hero.SceneObject.Add(new HeroHeadAnimation());
        _headCollider ??= hero.SceneObject.Add(new CircleCollider { Radius = HeadRadius, Offset = HeadPlace, IsTrigger = true });
    }

    public void End()
    {
        animator.Reset();
        _eyes?.ResetEyes();
        _eyes?.Enabled = false;
        // Either may have been destroyed already, so Alive is asked first. Clearing both fields
        // lets the next Begin add new ones.
        _head.Alive()?.DestroyComponent();
        _headCollider.Alive()?.DestroyComponent();
        (_head, _headCollider) = (null, null);
    }

    public void ListenToStickers()
    {
        Signals.Get<StickerDragBeginSignal>().AddListener(Follow);
        Signals.Get<StickerDragEndSignal>().AddListener(Forget);
        Signals.Get<StickerPasteSignal>().AddListener(AnswerPaste);
    }

    public void IgnoreStickers()
    {
        // Removal works because a delegate made from the same method of the same object equals the
        // one that was added.
        Signals.Get<StickerDragBeginSignal>().RemoveListener(Follow);
        Signals.Get<StickerDragEndSignal>().RemoveListener(Forget);
        Signals.Get<StickerPasteSignal>().RemoveListener(AnswerPaste);
    }

    /// <summary>Lets his eyes follow a thing.</summary>
    public void Follow(Transform target)
    {
        _eyes?.SetTarget(target);
        _eyes?.EnableStalking();
        animator.Set(_isFollowing, true);
    }

    public void Forget()
    {
        _eyes?.DisableStalking();
        _eyes?.SetTarget(null);
        _eyes?.ResetEyesPosition(EyesReturn);
        animator.Set(_isFollowing, false);
    }

    /// <summary>Nine times in ten he likes what he has followed.</summary>
    public void AnswerPaste()
    {
        // Asks for the states and not for the parameter, which Forget clears when the drag ends.
        if (!animator.IsIn(_followingInside) && !animator.IsIn(_followingEnter))
            return;
        // An answer still waiting from an earlier paste would otherwise compete with the new one.
        ResetTriggers();
        if (Chance.Range(1, 11) == 10)
        {
            animator.Set(_dontLike);
            return;
        }
        // Picks 0 to 3, and does so before the trigger, so that the choice is there when the
        // animator reacts.
        animator.Set(choice, Chance.Range(0, WaysToLike));
        animator.Set(_like);
    }

    /// <summary>Paint tickles his nose.</summary>
    public void AnswerPaint()
    {
        // A cough or sneeze under way isn't begun anew by more paint.
        if (!animator.IsIn(_cough) && !animator.IsIn(_sneeze))
            animator.Play(Chance.Half() ? _cough : _sneeze);
    }

    public void ResetTriggers()
    {
        animator.Reset(_like);
        animator.Reset(_dontLike);
    }
}
