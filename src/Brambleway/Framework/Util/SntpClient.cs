using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Threading;

namespace Vesk.Util;

/// <summary>Asks one time server for the time.</summary>
internal static class SntpClient
{
    private const int Length = 48;
    private const int Echo = 24;
    private const int Sent = 40;
    private const byte Client = 0b00_100_011;
    private const int ServerMode = 4;

    private static readonly DateTime Epoch = new(1900, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>The time in UTC. Throws if no valid answer arrives in time.</summary>
    public static async Task<DateTime> Ask(EndPoint server, TimeSpan timeOut)
    {
        using var patience = new CancellationTokenSource(timeOut);
        using var socket = new Socket(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
        await socket.ConnectAsync(server, patience.Token).ConfigureAwait(false);

        var request = new byte[Length];
        request[0] = Client;
        // A random nonce instead of our time: only the server that got this request can echo it.
        RandomNumberGenerator.Fill(request.AsSpan(Sent));
        await socket.SendAsync(request, patience.Token).ConfigureAwait(false);

        var answer = new byte[Length];
        var length = await socket.ReceiveAsync(answer, patience.Token).ConfigureAwait(false);
        if (length < Length || !IsSound(answer) || !answer.AsSpan(Echo, 8).SequenceEqual(request.AsSpan(Sent)))
            throw new InvalidDataException("The server answered with something else than the time.");
        return Read(answer.AsSpan(Sent));
    }

    /// <summary>Rejects answers from a server that reports itself as unsynchronised.</summary>
    private static bool IsSound(byte[] answer) =>
        (answer[0] & 0b111) == ServerMode && answer[0] >> 6 != 3 && answer[1] is > 0 and < 16;

    /// <summary>Seconds since 1900 and their fraction. The seconds began again at 0 in 2036.</summary>
    private static DateTime Read(ReadOnlySpan<byte> stamp)
    {
        long seconds = BinaryPrimitives.ReadUInt32BigEndian(stamp);
        if (seconds <= int.MaxValue)
            seconds += 1L << 32;
        var fraction = BinaryPrimitives.ReadUInt32BigEndian(stamp[4..]) / (double)(1L << 32);
        return Epoch.AddSeconds(seconds).AddSeconds(fraction);
    }
}
