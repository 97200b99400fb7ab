namespace Playhouse.Books;

public sealed partial class MatchGamePopup
{
    /// <summary>What the cards of a pair have in common.</summary>
    internal sealed class Card
    {
        public bool winning;
        public Texture? image;
        public SoundClip? matchAudio;

        /// <summary>When it is turned as the first of two.</summary>
        public SoundClip? audio1;

        /// <summary>When it is turned as the second.</summary>
        public SoundClip? audio2;
    }
}
