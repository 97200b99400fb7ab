using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Stage;

/// <summary>The one window, with its drawing context and its events.</summary>
internal sealed unsafe class SdlWindow : IWindow, IDisposable
{
    /// <summary>Points for each pixel at which an edge is looked at, to draw it smooth. Every graphics card can do as many.</summary>
    public const int Samples = 4;

    private const float FramesPerSecond = 1 / HostClock.SteadyFrame;

    // A third of the picture: any smaller, and a child hits nothing.
    private const int MinWidth = 640;
    private const int MinHeight = 360;

    private static readonly string[] _softwareRenderers = ["llvmpipe", "softpipe", "swrast", "SwiftShader", "GDI Generic", "Basic Render"];

    private readonly List<WindowEvent> _events = [];
    private readonly WindowEventReader _reader = new();
    private SDL_Window* _window;
    private SDL_GLContextState* _context;

    public SdlWindow(WindowOptions options)
    {
        Background = options.Background;
        NativeHeap.ReturnLargeBlocks();
        // Hints are lost whenever the window system is shut down, so they are set before every start. Only Linux can do without any
        // display; elsewhere, nobody sees a window that is never shown.
        if (options.Offscreen && OperatingSystem.IsLinux())
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        else
            SDL_ResetHint(SDL_HINT_VIDEO_DRIVER);
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0"u8);
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new InvalidOperationException($"No display to open a window on: {SDL_GetError()}");

        try
        {
            Open(options);
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    public bool FullScreen
    {
        get => (SDL_GetWindowFlags(_window) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0;
        set
        {
            SDL_SetWindowFullscreen(_window, value);
            SDL_SyncWindow(_window);
        }
    }

    public bool KeepsAwake
    {
        get => !SDL_ScreenSaverEnabled();
        set => _ = value ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();
    }

    public string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    /// <inheritdoc cref="WindowOptions.Background"/>
    public Color Background { get; }

    /// <summary>Where the picture lies in the window, in real pixels.</summary>
    public Letterbox Area
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(_window, &width, &height);
            return new Letterbox(width, height);
        }
    }

    /// <summary>True when <see cref="Present"/> waits for the display, 60 times a second.</summary>
    public bool WaitsForDisplay { get; private set; }

    /// <summary>What happened since the last call, in order; valid until the next one.</summary>
    public ReadOnlySpan<WindowEvent> ReadEvents()
    {
        _events.Clear();
        int width, height;
        SDL_GetWindowSize(_window, &width, &height);
        SDL_Event e;
        while (SDL_PollEvent(&e))
        {
            // On battery, many laptops go from 120 pictures a second to 60.
            if (e.Type is SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_CHANGED or SDL_EventType.SDL_EVENT_DISPLAY_CURRENT_MODE_CHANGED)
                FollowDisplay();
            if (_reader.Read(e, width, height) is { } read)
                _events.Add(read);
        }
        return CollectionsMarshal.AsSpan(_events);
    }

    /// <summary>Shows what was drawn.</summary>
    public void Present() => SDL_GL_SwapWindow(_window);

    /// <summary>Waits to a tenth of a millisecond, and leaves the processor free meanwhile.</summary>
    public static void Sleep(double seconds) => SDL_DelayNS((ulong)(seconds * 1e9));

    /// <summary>A small window of the system's own, for whoever started the game without a console. It waits to be closed.</summary>
    public static void ShowError(string title, string message)
    {
        if (NativeLibraries.FindSdlFault() == null)
            SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, message, null);
        else
            SystemMessage.ShowError(title, message);
    }

    /// <summary>
    /// Saves before the system ends the program together with its window: see <see cref="SessionEnd"/> and <see cref="DisplayLoss"/>.
    /// </summary>
    /// <returns>Null on other systems, which ask programs by signals or as if the window were closed.</returns>
    public IDisposable? OnSessionEnd(Action save) => OperatingSystem.IsWindows()
        ? new SessionEnd(SDL_GetPointerProperty(SDL_GetWindowProperties(_window), SDL_PROP_WINDOW_WIN32_HWND_POINTER, 0), save)
        : IsX11 ? new DisplayLoss(save) : null;

    public bool OpenLink(string address) => SDL_OpenURL(address);

    public void StartTextInput(Rect place, bool isPassword)
    {
        int width, height;
        SDL_GetWindowSize(_window, &width, &height);
        var inWindow = new Letterbox(width, height).ToWindow(place);
        var area = new SDL_Rect { x = (int)inWindow.X, y = (int)inWindow.Y, w = (int)inWindow.Width, h = (int)inWindow.Height };
        SDL_SetTextInputArea(_window, &area, 0);
        var type = isPassword ? SDL_TextInputType.SDL_TEXTINPUT_TYPE_TEXT_PASSWORD_HIDDEN : SDL_TextInputType.SDL_TEXTINPUT_TYPE_TEXT;
        var properties = SDL_CreateProperties();
        SDL_SetNumberProperty(properties, SDL_PROP_TEXTINPUT_TYPE_NUMBER, (long)type);
        SDL_StartTextInputWithProperties(_window, properties);
        SDL_DestroyProperties(properties);
    }

    public void StopTextInput() => SDL_StopTextInput(_window);

    public static nint FindGlFunction(string name) => SDL_GL_GetProcAddress(name);

    /// <summary>True when no graphics card draws, but the processor.</summary>
    public static bool DrawsInSoftware()
    {
        const uint Renderer = 0x1F01;
        var read = (delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString"u8);
        var name = Marshal.PtrToStringUTF8((nint)read(Renderer)) ?? "";
        return _softwareRenderers.Any(r => name.Contains(r, StringComparison.OrdinalIgnoreCase));
    }

    public void Dispose()
    {
        Close();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    private void Open(WindowOptions options)
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 24);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);

        // Software takes twice its time for smooth edges, and nobody sees an off-screen window itself.
        var isOpen = !options.Offscreen && TryOpen(options, Samples) && !DrawsInSoftware();
        if (!isOpen && !TryOpen(options, samples: 0))
            throw new InvalidOperationException(_window == null
                ? $"The window doesn't open: {SDL_GetError()}"
                : $"This graphics card or its driver has no OpenGL 3.3: {SDL_GetError()}");
        SDL_SetWindowMinimumSize(_window, MinWidth, MinHeight);
        if (options.Offscreen)
        {
            SDL_GL_SetSwapInterval(0);
            return;
        }
        if (OperatingSystem.IsWindows() || IsX11)
            FitDisplay(options);
        FollowDisplay();
        if (options.Icon != null)
            ShowIcon(options.Icon);
        ShowBackground();
    }

    private static bool IsX11 => SDL_GetCurrentVideoDriver() == "x11";

    /// <summary>
    /// Windows and X11 leave it to the program: on a dense display the window would be tiny, and on a small one its title bar would lie
    /// outside, with the cross that closes it.
    /// </summary>
    private void FitDisplay(WindowOptions options)
    {
        SDL_Rect room;
        int top, left, bottom, right;
        if (!SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(_window), &room)
            || !SDL_GetWindowBordersSize(_window, &top, &left, &bottom, &right))
            return;
        // X11 makes the frame only when the window is shown, with a title bar of up to a twentieth of the display.
        if (IsX11)
            top = room.h / 20;
        var (freeWidth, freeHeight) = (room.w - left - right, room.h - top - bottom);
        var largest = MathF.Min((float)freeWidth / options.Width, (float)freeHeight / options.Height);
        var scale = MathF.Min(SDL_GetWindowDisplayScale(_window), largest);
        // Its window manager finds a place for a window that keeps its size.
        if (IsX11 && scale == 1)
            return;
        var (width, height) = ((int)(options.Width * scale), (int)(options.Height * scale));
        SDL_SetWindowSize(_window, width, height);
        SDL_SetWindowPosition(_window, room.x + left + (freeWidth - width) / 2, room.y + top + (freeHeight - height) / 2);
    }

    /// <summary>The window was hidden until now: the system would have shown it black.</summary>
    private void ShowBackground()
    {
        const uint ColorBuffer = 0x4000;
        var setColor = (delegate* unmanaged<float, float, float, float, void>)SDL_GL_GetProcAddress("glClearColor"u8);
        var clear = (delegate* unmanaged<uint, void>)SDL_GL_GetProcAddress("glClear"u8);
        setColor(Background.R, Background.G, Background.B, 1);
        SDL_ShowWindow(_window);
        clear(ColorBuffer);
        Present();
    }

    /// <summary>A missing one leaves the system's own.</summary>
    private void ShowIcon(string file)
    {
        var picture = SDL_LoadPNG(file);
        SDL_SetWindowIcon(_window, picture);
        SDL_DestroySurface(picture);
    }

    private bool TryOpen(WindowOptions options, int samples)
    {
        Close();
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_MULTISAMPLEBUFFERS, Math.Min(samples, 1));
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_MULTISAMPLESAMPLES, samples);
        // Without a frame a window may be larger than the display.
        var kind = options.Offscreen
            ? SDL_WindowFlags.SDL_WINDOW_BORDERLESS
            : SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        var flags = kind | SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN;
        _window = SDL_CreateWindow(options.Title, options.Width, options.Height, flags);
        if (_window != null)
            _context = SDL_GL_CreateContext(_window);
        // Without a graphics driver, Windows has a context all the same, but one of OpenGL 1.1.
        return _context != null && SDL_GL_GetProcAddress("glGenVertexArrays"u8) != 0;
    }

    private void Close()
    {
        if (_context != null)
            SDL_GL_DestroyContext(_context);
        if (_window != null)
            SDL_DestroyWindow(_window);
        _context = null;
        _window = null;
    }

    private void FollowDisplay()
    {
        var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(_window));
        var rate = mode == null ? 0 : mode->refresh_rate;
        // Of a display with 120 pictures a second every second one is ours; one with 144 can't keep the time for us.
        var interval = (int)MathF.Round(rate / FramesPerSecond);
        WaitsForDisplay = interval > 0 && MathF.Abs(rate / interval - FramesPerSecond) < 1 && SDL_GL_SetSwapInterval(interval);
        // A faster one never holds us up; without waiting, a full screen would show parts of two pictures at once.
        if (!WaitsForDisplay)
            SDL_GL_SetSwapInterval(rate > FramesPerSecond ? 1 : 0);
    }
}
