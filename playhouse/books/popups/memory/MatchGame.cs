using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>The board of memory games: cards lie face down, and whoever turns two that are alike has found a pair.</summary>
public sealed partial class MatchGame : Component
{
    private const float LookSeconds = 2;

    /// <summary>Seconds before two cards that differ turn back.</summary>
    private const float PauseSeconds = 0.5f;

    internal Player player = null!;
    internal RawImage background = null!;
    internal Canvas board = null!;

    internal MatchGamePopup.WinCondition winCondition;
    internal SoundClip? victoryAudio;
    internal SoundClip? matchAudio;
    internal SoundClip? rotationAudio;

    /// <summary>Fingers turn cards.</summary>
    internal bool interactable;

    /// <summary>The cards, row by row from the lower left.</summary>
    internal Card[] cards = [];

    /// <summary>The card that was turned first in this try.</summary>
    internal Card? openCard;

    internal bool won;
    internal Action? onComplete;

    internal SoundSource? flip1audioSource;
    internal SoundSource? flip2audioSource;
    internal SoundSource? matchAudioSource;
    internal SoundSource? victoryAudioSource;

    /// <summary>Two closed cards that are a pair; while one lies open, its partner twice.</summary>
    internal (Vector3 From, Vector3 To)? NextStep
    {
        get
        {
            if (!interactable)
                return null;
            if (openCard != null)
                return PartnerOf(openCard) is { } last ? (last.LowerMiddle, last.LowerMiddle) : null;
            foreach (var card in cards)
                if (!card.frontSide && PartnerOf(card) is { } partner)
                    return (card.LowerMiddle, partner.LowerMiddle);
            return null;
        }
    }

    /// <summary>A finger has chosen a card.</summary>
    public void FlipCard(Card card)
    {
        if (card.frontSide)
            return;
        if (openCard == null)
        {
            openCard = card;
            flip1audioSource = Play(card.audio1 ?? rotationAudio);
            card.FlipTo(true, EndWithLoneCard);
            return;
        }
        flip2audioSource = Play(card.audio2 ?? rotationAudio);
        interactable = false;
        card.FlipTo(true, () => Compare(openCard, card));
    }

    public void SetSortingOrder(int order) => board.Order = order;

    protected override void OnEnable()
    {
        interactable = false;
        foreach (var card in cards)
            card.FlipTo(true);
        TweenUI.Delay(LookSeconds, Cover).Start(this);
    }

    protected override void OnDisable()
    {
        TweenUI.Stop(this);
        foreach (var source in (ReadOnlySpan<SoundSource?>)[flip1audioSource, flip2audioSource, matchAudioSource, victoryAudioSource])
            player.audioManager.Cut(source);
        foreach (var card in cards)
            card.SceneObject.Destroy();
        cards = [];
        openCard = null;
        onComplete = null;
        victoryAudio = null;
        matchAudio = null;
        rotationAudio = null;
        background.Texture = null;
        backgroundTexture = null;
        backside = null;
    }

    private void Cover()
    {
        // All turn at the same speed, so the last one ends last.
        foreach (var card in cards)
            card.FlipTo(false, card == cards[^1] ? () => interactable = true : null);
    }

    /// <summary>Null when none lies closed.</summary>
    private Card? PartnerOf(Card card)
    {
        foreach (var other in cards)
            if (other != card && !other.frontSide && other.cardIndex == card.cardIndex)
                return other;
        return null;
    }

    /// <summary>An odd number of cards leaves one without a partner.</summary>
    private void EndWithLoneCard()
    {
        if (interactable && AreAllOpen())
            EndTry(isWon: true, seconds: 0);
    }

    private void Compare(Card first, Card second)
    {
        if (first.cardIndex != second.cardIndex)
        {
            TweenUI.Delay(PauseSeconds, () => TurnBack(first, second)).Start(this);
            return;
        }
        first.Cheer();
        second.Cheer();
        var sound = second.matchAudio ?? matchAudio;
        matchAudioSource = Play(sound);
        var isWon = CheckWinCondition(second);
        EndTry(isWon, (isWon ? sound : second.matchAudio)?.Seconds ?? 0);
    }

    private void TurnBack(Card first, Card second)
    {
        first.FlipTo(false);
        second.FlipTo(false, () => (interactable, openCard) = (true, null));
    }

    private bool CheckWinCondition(Card card) => (winCondition == MatchGamePopup.WinCondition.One && card.winning) || AreAllOpen();

    private bool AreAllOpen() => Array.TrueForAll(cards, static card => card.frontSide);

    /// <param name="seconds">What is heard until the child goes on.</param>
    private void EndTry(bool isWon, float seconds)
    {
        won = isWon;
        openCard = null;
        interactable = false;
        if (won)
        {
            victoryAudioSource = Play(victoryAudio);
            seconds = Math.Max(seconds, victoryAudio?.Seconds ?? 0);
        }
        if (seconds > 0)
            TweenUI.Delay(seconds, GoOn).Start(this);
        else
            GoOn();
    }

    private void GoOn()
    {
        if (won)
            GameComplete();
        else
            interactable = true;
    }

    private void GameComplete()
    {
        var tell = onComplete;
        onComplete = null;
        tell?.Invoke();
    }

    private SoundSource? Play(SoundClip? clip) => player.audioManager.PlaySoundShot(clip, 1, null);
}
