/*
 * Tells apart the moments when the application pauses, resumes and quits.
 */
namespace Engine;

public enum ApplicationEvent
{
    Paused,
    Resumed,
    Quitting,
}
