/*
 * Runs small NTP servers over UDP on the loopback address, so that a client can be tried against
 * good and bad answers without a network. Open binds a socket and starts Answer as a background
 * loop for the behaviours that reply. Each loop runs until Dispose closes its socket, which makes
 * the pending receive throw.
 */
using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;

namespace Brambleway.Tests;

/// <summary>Time servers on this machine, good and bad ones.</summary>
internal sealed class TimeServers : IDisposable
{
    /// <summary>The time that the good servers report.</summary>
    public static readonly DateTime Time = new(2031, 5, 6, 7, 8, 9, DateTimeKind.Utc);

    private readonly List<Socket> sockets = [];

    /// <summary>Good, dead, silent, late (unsynchronised), or lying (it echoes the wrong nonce).</summary>
    public EndPoint Open(string behaviour)
    {
        var socket = new Socket(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
        socket.Bind(new IPEndPoint(IPAddress.Loopback, 0));
        var place = socket.LocalEndPoint!;
        // Closing the socket at once leaves an address where nobody listens, while a silent server
        // stays bound and never reads.
        if (behaviour == "dead")
        {
            socket.Dispose();
            return place;
        }
        sockets.Add(socket);
        if (behaviour != "silent")
            _ = Answer(socket, behaviour);
        return place;
    }

    public void Dispose()
    {
        foreach (var socket in sockets)
            socket.Dispose();
    }

    private static async Task Answer(Socket socket, string behaviour)
    {
        var request = new byte[48];
        var answer = new byte[48];
        answer[0] = 0b00_100_100;
        answer[1] = (byte)(behaviour == "late" ? 16 : 2);
        // NTP counts seconds from 1900 in 32 unsigned bits, which last until 2036, so a Time in
        // 2031 still fits.
        BinaryPrimitives.WriteUInt32BigEndian(answer.AsSpan(40), (uint)(Time - new DateTime(1900, 1, 1)).TotalSeconds);
        while (true)
        {
            var asked = await socket.ReceiveFromAsync(request, new IPEndPoint(IPAddress.Any, 0));
            // A client recognises its answer by its own transmit timestamp, bytes 40 to 47, coming
            // back in bytes 24 to 31. The lying server leaves zeros there.
            if (behaviour != "lying")
                request.AsSpan(40, 8).CopyTo(answer.AsSpan(24));
            await socket.SendToAsync(answer, asked.RemoteEndPoint);
        }
    }
}
