/*
 * Checks the build steps that PostProcessorConfiguration runs over a finished build folder. Each
 * test writes a small source or manifest into a temporary folder, sets the step's fields, calls
 * Process and compares the file's whole text. Two rules run through the tests: a file that does
 * not look as expected stays untouched and the step throws, while a missing source file only leads
 * to a log entry.
 */
using System.Xml;

namespace Playhouse.Tests.Core;

public sealed class PostProcessingTests : IDisposable
{
    /// <summary>
    /// The comment and the indentation matter, since the result is compared character by character.
    /// </summary>
    private const string Manifest = """
        <?xml version="1.0" encoding="utf-8"?>
        <manifest xmlns:android="http://schemas.android.com/apk/res/android">
          <!-- The game -->
          <application android:label="Game" />
          <uses-permission android:name="android.permission.INTERNET" />
          <uses-permission android:name="android.permission.NFC" />
        </manifest>
        """;

    private readonly TestHost _host = new();
    private readonly string _build = Directory.CreateTempSubdirectory("build").FullName;
    private readonly PostProcessorConfiguration _steps = new();

    public void Dispose()
    {
        _host.Dispose();
        Directory.Delete(_build, recursive: true);
    }

    [Fact]
    public void The_manifest_gets_each_permission_once_and_loses_those_to_remove()
    {
        Configurations.Register(nameof(PermissionsConfiguration),
            () => new PermissionsConfiguration { _permissions = [new(AndroidPermission.CAMERA)] });
        // VIBRATE stands in both lists: it is added and then removed, so it ends up absent and
        // without a "not found" entry. CAMERA comes from the game's own permission configuration.
        _steps.PermissionsProcessor._permissionsToAdd = ["android.permission.INTERNET", "android.permission.VIBRATE"];
        _steps.PermissionsProcessor._permissionsToRemove = ["android.permission.NFC", "android.permission.VIBRATE",
            "android.permission.BLUETOOTH"];
        var file = Write("src/main/AndroidManifest.xml", Manifest);
        _steps.Process(_build);

        // The added line takes the layout of its neighbours and the removed one leaves no gap, so
        // the result equals the old text with one name exchanged.
        Assert.Equal(Manifest.Replace("NFC", "CAMERA"), File.ReadAllText(file));
        Assert.Equal(
            [
                "******* In AndroidManifest already contains this permission: android.permission.INTERNET",
                "******* Permission android.permission.BLUETOOTH not found",
            ],
            _host.Entries.Select(e => e.Text));
    }

    [Fact]
    public void The_manifest_stays_when_its_step_is_off()
    {
        _steps._addPermissionsToManifest = false;
        _steps.Process(_build);
        Assert.Empty(_host.Entries);
    }

    /// <summary>
    /// The first text declares an entity that would pull in a file from the build machine, the
    /// second is never closed. Both must fail in parsing, before anything is written.
    /// </summary>
    [Theory]
    [InlineData("<!DOCTYPE manifest [<!ENTITY own SYSTEM \"file:///etc/hostname\">]><manifest>&own;</manifest>")]
    [InlineData("<manifest>")]
    public void A_manifest_that_is_broken_or_fetches_other_files_is_refused(string text)
    {
        var file = Write("src/main/AndroidManifest.xml", text);
        Assert.Throws<XmlException>(() => _steps.Process(_build));
        Assert.Equal(text, File.ReadAllText(file));
    }

    [Fact]
    public void The_autorotate_assertion_is_commented_out()
    {
        var step = _steps.AutorotateProcessor;
        (step._viewControllerFile, step._assertion) = ("View.mm", "Assert(turns);");
        // Runs before the file exists and gives the Warning; the second run gives the Info.
        step.Process(_build);
        var file = Write("Classes/UI/View.mm", "a();\nAssert(turns);\n  Assert(turns);");
        step.Process(_build);
        // Both occurrences are commented out, with the slashes placed after the indentation.
        Assert.Equal("a();\n//Assert(turns);\n  //Assert(turns);", File.ReadAllText(file));
        Assert.Equal([LogLevel.Warning, LogLevel.Info], _host.Entries.Select(e => e.Level));
    }

    [Fact]
    public void The_advertising_identifier_goes_from_the_sources()
    {
        var step = IdfaStep();
        step.Process(_build);
        Assert.Contains("File not found", Assert.Single(_host.Entries).Text);
        // Manager has nested braces, so the end of a body has to be found by matching pairs and
        // not at the first closing one.
        var file = Write("Classes/Device/Device.mm", """
            #include <AdSupport/ASIdentifierManager.h>
            id Manager()
            { if (a) { b(); } }
            char* Identifier()
            { return Copy(); }
            int Tracks()
            { return 1; }
            int Other() { }
            """);
        step.Process(_build);
        // The include and Manager vanish and leave their line ends, the two other functions get
        // fixed results, and Other stays as it was.
        Assert.Equal("\n\nchar* Identifier()\n{ \n    return NULL; \n}\nint Tracks()\n{ \n    return 0; \n}\nint Other() { }",
            File.ReadAllText(file));
    }

    /// <summary>
    /// The first text lacks Identifier, the second indents its opening brace, the third never
    /// closes its body. Manager could be cut in the first two, but no partial change may reach the
    /// file.
    /// </summary>
    [Theory]
    [InlineData("id Manager()\n{ }\nint Tracks()\n{ }")]
    [InlineData("id Manager()\n{ }\nchar* Identifier()\n  { }\nint Tracks()\n{ }")]
    [InlineData("id Manager()\n{ { }")]
    public void Sources_that_look_otherwise_than_expected_stay_as_they_were(string text)
    {
        var file = Write("Classes/Device/Device.mm", text);
        Assert.Throws<InvalidDataException>(() => IdfaStep().Process(_build));
        Assert.Equal(text, File.ReadAllText(file));
    }

    [Fact]
    public void A_capability_that_is_asked_for_stops_the_build()
    {
        // With no capability set the step does nothing. With two set, one log entry appears and
        // the exception ends the build.
        _steps.CapabilitiesProcessor.Process(_build);
        _steps.CapabilitiesProcessor._capabilities = CapabilityType.Siri | CapabilityType.Maps;
        Assert.Throws<ArgumentOutOfRangeException>(() => _steps.CapabilitiesProcessor.Process(_build));
        Assert.Equal("Maps", Assert.Single(_host.Entries).Text);
    }

    /// <summary>
    /// Gives the step the file and the function heads that the test sources use; they have to agree
    /// letter for letter.
    /// </summary>
    private IdfaProcessor IdfaStep()
    {
        var step = _steps.IdfaProcessor;
        (step._deviceSettingFolder, step._deviceSettingFile) = ("Device", "Device.mm");
        step._identifierManager = "id Manager()";
        step._advertisingIdentifier = "char* Identifier()";
        step._trackingEnabled = "int Tracks()";
        return step;
    }

    private string Write(string name, string text)
    {
        var file = Path.Combine(_build, name);
        // The build folder starts empty, so the path to the file is created first.
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
        return file;
    }
}
