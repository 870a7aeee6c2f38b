using System.Text.Json;
using System.Threading;

namespace Vesk.Persistence;

/// <summary>
/// A JSON file that survives a crash, a full disk or a power cut by keeping its last good copy beside it. It is streamed, since a
/// full park would otherwise allocate a hundred megabytes.
/// </summary>
public sealed class SafeFile(string path)
{
    private static readonly TimeSpan MostWait = TimeSpan.FromSeconds(3);

    private readonly string previous = path + ".previous";

    /// <summary>Gets the path of each file that was written: a crash test copies the folder at that moment.</summary>
    public static event Action<string>? Written;

    /// <summary>Returns false if the disk refuses the access, after passing on why.</summary>
    public static bool Try(Action access, Action<string> report)
    {
        try
        {
            access();
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            report(exception.Message);
            return false;
        }
    }

    /// <summary>Replaces a whole file, without keeping a copy of the old one. Throws if it cannot.</summary>
    public static void Replace(string path, byte[] content) =>
        File.Move(WriteBeside(path, stream => stream.Write(content)), path, overwrite: true);

    /// <summary>Returns false if the write failed; the caller may retry. The previous copy is either the file from before or the same.</summary>
    public bool TryWrite(Action<Stream> write, bool keepsPrevious = true) =>
        Try(() => Write(write, keepsPrevious), reason => Logger.Error($"{path} is not saved: {reason}", nameof(SafeFile)));

    /// <summary>Null if there is no file. A damaged one is an error.</summary>
    public T? Read<T>(Func<Stream, T> parse)
        where T : class => File.Exists(path) ? Parse(path, parse) : null;

    /// <summary>A damaged file is set aside, and its last good copy read in its place; null if there is neither.</summary>
    public T? Recover<T>(Func<Stream, T> parse)
        where T : class => TryRead(path, parse) ?? TryRead(previous, parse);

    /// <summary>The copy from before the last write; null if there is none that can be read.</summary>
    public T? ReadPrevious<T>(Func<Stream, T> parse)
        where T : class => TryRead(previous, parse);

    /// <summary>Makes the previous copy the same as the file, so that it also has what was saved last.</summary>
    public void RenewPrevious() => Try(
        () =>
        {
            if (File.Exists(path) && File.GetLastWriteTimeUtc(path) != File.GetLastWriteTimeUtc(previous))
                File.Copy(path, previous, overwrite: true);
        },
        reason => Logger.Warning($"{previous} stays as it is: {reason}", nameof(SafeFile)));

    private void Write(Action<Stream> write, bool keepsPrevious)
    {
        var fresh = WriteBeside(path, write);
        if (keepsPrevious && File.Exists(path))
        {
            File.Replace(fresh, path, previous);
        }
        else
        {
            File.Move(fresh, path, overwrite: true);
            File.Copy(path, previous, overwrite: true);
        }
        Written?.Invoke(path);
    }

    private static string WriteBeside(string path, Action<Stream> write)
    {
        var fresh = path + ".new";
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var stream = File.Create(fresh);
        write(stream);
        stream.Flush(flushToDisk: true);
        return fresh;
    }

    private static T Parse<T>(string file, Func<Stream, T> parse)
    {
        using var stream = Open(file);
        return parse(stream);
    }

    /// <summary>Waits for another program that holds the file, such as a virus scanner: the file is not damaged.</summary>
    private static FileStream Open(string file)
    {
        FileStream? stream = null;
        SpinWait.SpinUntil(() => (stream = TryOpen(file)) != null, MostWait);
        return stream ?? File.OpenRead(file);
    }

    private static FileStream? TryOpen(string file)
    {
        try
        {
            return new(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
        }
        catch (IOException)
        {
            return null;
        }
    }

    private static T? TryRead<T>(string file, Func<Stream, T> parse)
        where T : class
    {
        if (!File.Exists(file))
            return null;
        try
        {
            return Parse(file, parse);
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            Logger.Error($"{file} cannot be read and is set aside: {exception.Message}", nameof(SafeFile));
            SetAside(file);
            return null;
        }
    }

    private static void SetAside(string file) => Try(
        () => File.Move(file, file + ".damaged", overwrite: true),
        reason => Logger.Error($"{file} stays where it is: {reason}", nameof(SafeFile)));
}
