using System.Text.RegularExpressions;
using Playhouse.Shell;

namespace Playhouse.Tests.Shell.Books;

/// <summary>Reads the words of a <see cref="ParentGate"/>, and types.</summary>
internal static class DigitGate
{
    private static readonly string[] _words = ["zero", "one", "two", "three", "four", "five", "six", "seven", "eight", "nine"];

    public static int[] Digits(this ParentGate gate) =>
        [.. Regex.Replace(gate.lblQuestion.Text, "<.*?>", "").Split(", ").Select(word => Array.IndexOf(_words, word))];

    public static void Type(this ParentGate gate, params int[] digits)
    {
        foreach (var digit in digits)
            gate.SceneObject.Find($"Digit-{digit}")!.Get<Button>()!.Click();
    }
}
