/*
 * Gives a new FramePacer the times at which frames begin, in sixtieths of a second, and compares
 * the time it says each frame covers: begins of "0 4 5 6" give "1 4 1 1".
 */
using System.Globalization;

namespace Stage.Tests;

public sealed class FramePacerTests
{
    [Theory]
    [InlineData(false, "0 1 2 3", "1 1 1 1")]
    [InlineData(false, "0 1.3 2 3.4", "1 1 1 1")]
    [InlineData(false, "0 4 5 6", "1 4 1 1")]
    [InlineData(true, "0 1.01 2.02 3.03", "1 1 1 1")]
    [InlineData(true, "0 1 3 4", "1 1 2 1")]
    [InlineData(true, "0 1.2 2.4 3.6 4.8", "1 1 1 1.542 1")]
    public void Frames_are_even_unless_one_is_missed(bool displayWaits, string begins, string covered)
    {
        var pacer = new FramePacer(0);

        // ToArray runs the pacer once and in order, as its answers depend on earlier calls.
        var frames = begins.Split(' ')
            .Select(at => pacer.Begin(double.Parse(at, CultureInfo.InvariantCulture) / 60, displayWaits) * 60).ToArray();

        Assert.Equal(covered, string.Join(' ', frames.Select(f => FormattableString.Invariant($"{f:0.###}"))));
    }
}
