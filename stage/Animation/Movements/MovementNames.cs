/*
 * Turns the free-form name of a state into a clip. Nearest cuts the name into lower-case words,
 * tries them as the name of a clip, then looks for them in the rows of words, and settles on Hop
 * if neither search succeeds. The tables are filled once, from top to bottom, so _all must stay
 * below _meanings, from which it is made.
 */
namespace Stage;

/// <summary>Finds movements by the names that game code gives to states.</summary>
internal static class MovementNames
{
    // The first row that fits decides, so what says most comes first.
    private static readonly (Clip Clip, string[] Words)[] _meanings =
    [
        (Movements.Sneeze, ["sneeze", "cough", "pepper"]),
        (Movements.Yawn, ["yawn", "bored", "boring", "tired"]),
        (Movements.Sleep, ["sleep", "nap", "snore"]),
        (Movements.Laugh, ["laugh", "giggle", "fun", "smile", "joke", "tickle", "tap", "click", "touch"]),
        (Movements.Cheer, ["cheer", "happy", "joy", "win", "won", "victory", "success", "hooray", "amazing", "pleased", "yeah"]),
        (Movements.Cheer, ["complete", "final", "finish", "end"]),
        (Movements.Clap, ["clap", "applau", "bravo", "good", "correct"]),
        (Movements.Wave, ["wave", "hello", "hi", "greet", "bye", "welcome", "try"]),
        (Movements.Point, ["point", "hint", "there", "tutorial"]),
        (Movements.Sad, ["sad", "cry", "upset", "lose", "lost", "displeased", "tears"]),
        (Movements.Shake, ["shake", "no", "wrong", "refuse", "reject", "fail", "mistake"]),
        (Movements.Nod, ["nod", "yes", "agree", "ok"]),
        (Movements.Surprise, ["surprise", "wow", "gasp", "oh", "whistle", "magic", "caught"]),
        (Movements.Surprise, ["shock", "scare", "scary", "fear", "fright", "afraid"]),
        (Movements.Dizzy, ["dizzy", "stun", "faint"]),
        (Movements.Eat, ["eat", "chew", "bite", "feed", "yum", "cake", "tort", "drink", "food", "swallow"]),
        (Movements.Talk, ["talk", "speak", "say", "tell", "sing", "mouth", "voice"]),
        (Movements.Blinking, ["blink", "wink"]),
        (Movements.Look((1, 0)), ["look", "watch", "see", "head", "eye", "search", "think"]),
        (Movements.Dance, ["dance", "party", "music", "disco"]),
        (Movements.Run, ["run", "race", "chase", "escape", "hurry"]),
        (Movements.Walk, ["walk", "go", "step", "move", "moving"]),
        (Movements.Sit, ["sit", "crouch"]),
        (Movements.Swim, ["swim", "dive", "fish"]),
        (Movements.Fly, ["fly", "flight", "flap", "wing", "glide"]),
        (Movements.Ride, ["ride", "riding", "drive", "driving", "road", "engine"]),
        (Movements.Fall, ["fall", "fell", "slip", "crash", "clash", "down"]),
        (Movements.Shiver, ["shiver", "cold", "freeze", "ice", "tremble", "vibrate"]),
        (Movements.Spin, ["spin", "turn", "rotate", "roll", "flip"]),
        (Movements.Squash, ["squash", "squeeze", "press", "push", "hit", "land", "jelly", "drop"]),
        (Movements.Hop, ["hop", "jump", "leap", "collect", "get", "take", "catch"]),
        (Movements.Float, ["float", "hover", "drift", "balloon", "boat"]),
        (Movements.Bounce, ["bounce", "ball"]),
        (Movements.Idle, ["idle", "breath", "stand", "wait", "rest", "normal", "loop", "hold", "follow"]),
        (Movements.Vanish, ["vanish", "hide", "disappear", "close", "out", "exit", "boom", "pop", "explode", "burst"]),
        (Movements.Appear, ["appear", "show", "open", "enter", "in", "begin", "start", "spawn", "intro", "birth"]),
        (Movements.Swing, ["swing", "hang"]),
        (Movements.Pulse, ["pulse", "beat", "attention", "highlight", "select", "active"]),
        (Movements.Wobble, ["wobble", "wiggle", "react", "play", "shudder", "stagger"]),
        (Movements.Look((-1, 0)), ["left"]),
        (Movements.Look((1, 0)), ["right"]),
        (Movements.Look((0, 1)), ["up"]),
        (Movements.Still, ["default", "still", "none", "empty", "stop", "off", "static", "pose"]),
    ];

    /// <summary>
    /// Some clips have two rows, such as Cheer, and Distinct keeps them once. A clip that comes
    /// only from Movements.Unnamed can be found by its own name, but not by a word.
    /// </summary>
    private static readonly Clip[] _all = [.. _meanings.Select(m => m.Clip).Concat(Movements.Unnamed).Distinct()];

    public static IReadOnlyList<Clip> All => _all;

    /// <summary>
    /// Compares exactly, capitals included, and gives null if no clip has the name.
    /// </summary>
    public static Clip? Find(string name) => Array.Find(_all, c => c.Name == name);

    public static Clip Nearest(string state)
    {
        var words = Words(state);
        // The longest beginning of the name is tried first. "LookLeft" finds "look-left" here,
        // while the rows below would stop at "look" and give the clip that looks to the right.
        for (var count = words.Count; count > 0; count--)
            if (Find(string.Join('-', words.Take(count))) is { } own)
                return own;
        // The order of the rows counts, not that of the words in the name: "jump" and "happy"
        // together give Cheer, whose row stands above that of Hop.
        foreach (var (clip, meanings) in _meanings)
            foreach (var meaning in meanings)
                if (words.Exists(w => Means(w, meaning)))
                    return clip;
        // A name without letters, such as "2", has no words and ends here too.
        return Movements.Hop;
    }

    /// <summary>Longer words may have any ending, those of three letters only that of another form: "eats", "running".</summary>
    private static bool Means(string word, string meaning)
    {
        if (word == meaning)
            return true;
        // Meanings of one or two letters must be the whole word, or "no" would fit "node".
        if (meaning.Length < 3 || !word.StartsWith(meaning, StringComparison.Ordinal))
            return false;
        // For "eat", "eats" fits by its length of 3 + 1 and "eating" by its ending, but "eaten"
        // does not. "react" is longer than three letters, so "reaction" fits it.
        return meaning.Length > 3 || word.EndsWith("ing", StringComparison.Ordinal) || word.Length == meaning.Length + 1;
    }

    /// <summary>"TapReaction_2" are "tap" and "reaction".</summary>
    private static List<string> Words(string name)
    {
        var words = new List<string>();
        for (var i = 0; i < name.Length; i++)
        {
            // Digits and signs are dropped, but they still part words, as the next letter then
            // follows a non-letter.
            if (!char.IsLetter(name[i]))
                continue;
            // A capital begins a word only after a small letter, so "WIN" stays one word. The
            // first letter found always begins one, so there is a last word to add to below.
            var begins = i == 0 || !char.IsLetter(name[i - 1]) || (char.IsUpper(name[i]) && char.IsLower(name[i - 1]));
            if (begins)
                words.Add("");
            words[^1] += char.ToLowerInvariant(name[i]);
        }
        return words;
    }
}
