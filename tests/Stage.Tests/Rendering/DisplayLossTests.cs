/*
 * Puts a recording handler in Xlib's place and calls the installed one by hand, to check that
 * DisplayLoss saves first and then passes on.
 */
using System.Runtime.InteropServices;

namespace Stage.Tests;

[Collection(nameof(WindowTests))]
public sealed class DisplayLossTests
{
    [Fact]
    public void Everything_is_saved_before_Xlib_ends_the_program()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Other systems have no Xlib");
        List<string> told = [];
        DisplayLoss.Handler ending = _ =>
        {
            told.Add("ends");
            return 0;
        };
        var xlibs = DisplayLoss.XSetIOErrorHandler(Marshal.GetFunctionPointerForDelegate(ending));

        using (new DisplayLoss(() => told.Add("saves")))
            LoseDisplay();
        // After disposal the earlier handler is back, so this adds "ends" without "saves".
        LoseDisplay();

        Assert.Equal(["saves", "ends", "ends"], told);
        DisplayLoss.XSetIOErrorHandler(xlibs);
        // A native pointer does not keep the delegate from being collected.
        GC.KeepAlive(ending);
    }

    private static void LoseDisplay()
    {
        // Setting a handler returns the one before it, so it is read by replacing it and put back
        // at once.
        var handler = DisplayLoss.XSetIOErrorHandler(0);
        DisplayLoss.XSetIOErrorHandler(handler);
        Marshal.GetDelegateForFunctionPointer<DisplayLoss.Handler>(handler)(0);
    }
}
